import { netInfo } from '@/platform/netInfo';
import { permissions } from '@/platform/permissions';
import { splash } from '@/platform/splash';
import { GoogleAdService } from '@/services/ads/GoogleAdService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { AdjustService } from '@/services/analytics/outlets/AdjustService';
import { DeviceService } from '@/services/DeviceService';
import { KeyValue } from '@/services/KeyValue';
import { RemoteConfigService } from '@/services/remoteConfig/RemoteConfigService';
import { persistor, store } from '@/store/store';
import { startUp } from './startUp';

jest.mock('@/actions/session/initializeSession', () => ({ initializeSession: () => ({ type: 'SESSION' }) }));
jest.mock('@/actions/session/loadUserData', () => ({ loadUserData: () => ({ type: 'USER_DATA' }) }));
jest.mock('@/map/geolocation/getGeoIPLocation', () => ({ getGeoIPLocation: () => ({ type: 'GEO_IP' }) }));

const online = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null };
const never = () => new Promise<never>(() => {});
const fails = () => Promise.reject(new Error('broken'));

const realTimeout = setTimeout;
let reported: string[];

beforeEach(() => {
  jest.useFakeTimers();
  reported = [];
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => void reported.push(name));
  jest.spyOn(AnalyticsService, 'exception').mockImplementation((name) => void reported.push(name));
  jest.spyOn(RemoteConfigService, 'initialize').mockResolvedValue(undefined as never);
  jest.spyOn(DeviceService, 'initialize').mockResolvedValue(undefined as never);
  jest.spyOn(AdjustService, 'initialize').mockResolvedValue(undefined as never);
  jest.spyOn(GoogleAdService, 'initialize').mockResolvedValue(undefined as never);
  jest.spyOn(KeyValue, 'initialize').mockResolvedValue(undefined as never);
  jest.spyOn(netInfo, 'fetch').mockResolvedValue(online as never);
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(splash, 'hide').mockResolvedValue(undefined as never);
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Runs a start to its end, however long its waits are, and gives the time that passed. */
async function start() {
  const begun = Date.now();
  let isDone = false;
  const finished = startUp(begun).then(() => {
    isDone = true;
  });
  while (!isDone) {
    await new Promise((resolve) => realTimeout(resolve, 0));
    if (!isDone) await jest.advanceTimersByTimeAsync(100);
  }
  await finished;
  return Date.now() - begun;
}

test('an ordinary start reports every step and opens the session after them', async () => {
  await start();
  const steps = reported.filter((name) => name.startsWith('app_'));
  expect(steps.slice(0, steps.indexOf('app_load_in_then')).sort()).toEqual([
    'app_load_adjust_service',
    'app_load_build_directories',
    'app_load_device_service',
    'app_load_google_ad_service',
    'app_load_key_value',
    'app_load_net_info',
    'app_load_persis_store',
    'app_load_remote_config',
    'app_load_remote_marketing_service',
  ]);
  expect(steps.slice(steps.indexOf('app_load_in_then'))).toEqual([
    'app_load_in_then',
    'app_load_complete',
    'app_load_dispatch_commit_models_pending_save',
    'app_load_dispatch_init_session',
    'app_open',
    'app_load_app_review_event',
  ]);
  expect(KeyValue.getItem('sessionTimeStamp')).toEqual(expect.any(Number));
});

test.each([
  ['services that fail', fails],
  ['services that never answer', never],
])('%s do not keep the first screen away', async (_name, behaviour) => {
  for (const service of [RemoteConfigService, DeviceService, AdjustService, GoogleAdService, KeyValue]) {
    jest.spyOn(service, 'initialize').mockImplementation(behaviour);
  }
  jest.spyOn(netInfo, 'fetch').mockImplementation(behaviour);
  jest.spyOn(splash, 'hide').mockImplementation(behaviour as never);
  expect(await start()).toBeLessThan(15_000);
  expect(reported).toContain('app_open');
});

test('a failed permission check ends the wait at once', async () => {
  jest.spyOn(RemoteConfigService, 'initialize').mockImplementation(never);
  jest.spyOn(permissions, 'check').mockImplementation(fails);
  expect(await start()).toBeLessThan(1000);
  expect(reported).toContain('app_load_complete');
});

test('offline at launch', async () => {
  jest.spyOn(netInfo, 'fetch').mockResolvedValue({ ...online, isInternetReachable: false } as never);
  await start();
  expect(AnalyticsService.event).toHaveBeenCalledWith('app_open', { isOffline: true });
  expect(reported).not.toContain('app_load_dispatch_commit_models_pending_save');
  expect(store.getState().network.status.isInternetReachable).toBe(false);
});

test('what a user has waiting is sent though the saved state comes after the start', async () => {
  const dispatch = jest.spyOn(store, 'dispatch');
  const saved = jest.spyOn(persistor, 'getState').mockReturnValue({ bootstrapped: false });
  await start();
  expect(reported).toContain('persist_store_resolve_error');
  expect(dispatch).not.toHaveBeenCalledWith({ type: 'USER_DATA' });
  saved.mockReturnValue({ bootstrapped: true });
  store.dispatch({ type: 'RESTORE_SLICES', payload: {} });
  await jest.advanceTimersByTimeAsync(0);
  expect(dispatch).toHaveBeenCalledWith({ type: 'USER_DATA' });
});
