import { configureStore } from '@reduxjs/toolkit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { RemoteConfigService, RemoteConfigStates } from '@/services/remoteConfig/RemoteConfigService';
import { setDevOverrides } from './devOverrides/devOverridesSlice';
import { registerReconnectWork } from './hooks';
import { selectIsOffline, selectIsOnline } from './network/networkSelectors';
import { networkMiddleware } from './networkMiddleware';
import { slicesReducer } from './slicesReducer';
import type { AppThunk } from './types';

const createStore = () =>
  configureStore({
    reducer: slicesReducer,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(networkMiddleware),
  });

let log: string[];

const work =
  (name: string): AppThunk =>
  (_dispatch, getState) => {
    log.push(`${name} ${selectIsOffline(getState()) ? 'offline' : 'online'}`);
  };

const update = (isInternetReachable: boolean | null) => ({
  type: 'UPDATE_NETWORK_STATUS',
  payload: { type: 'wifi', isInternetReachable },
});

const initialize = jest.spyOn(RemoteConfigService, 'initialize');

beforeEach(() => {
  log = [];
  initialize.mockReset().mockImplementation(async () => void log.push('remote config'));
  RemoteConfigService.isRemoteConfigActivated = RemoteConfigStates.false;
  registerReconnectWork({
    refreshDb: (force) => work(`database ${force}`),
    commitModelsPendingSave: () => work('models'),
    uploadMediaPendingUpload: () => work('media'),
  });
});

const ALL_WORK = ['database true online', 'models online', 'media online', 'remote config'];

test('the return of the connection, and nothing else, starts the work that waited for it', () => {
  const { dispatch } = createStore();
  const steps: [boolean | null, string[]][] = [
    [null, []],
    [true, ALL_WORK],
    [true, []],
    [false, []],
    [null, []],
    [true, ALL_WORK],
  ];
  for (const [isReachable, expected] of steps) {
    log = [];
    dispatch(update(isReachable));
    expect(log).toEqual(expected);
  }
});

test.each([RemoteConfigStates.true, RemoteConfigStates.loading])(
  'remote configuration in state %s is left alone',
  (state) => {
    RemoteConfigService.isRemoteConfigActivated = state;
    createStore().dispatch(update(true));
    expect(log).toEqual(ALL_WORK.slice(0, 3));
  },
);

test('while the app appears offline every reachable status starts the work', () => {
  const store = createStore();
  store.dispatch(setDevOverrides({ appearOffline: true }));
  store.dispatch(update(true));
  store.dispatch(update(true));
  expect(log.filter((entry) => entry.startsWith('models'))).toEqual(['models offline', 'models offline']);
  expect(selectIsOnline(store.getState())).toBe(false);
});

test('a dispatch of nothing is reported and goes no further', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  expect(createStore().dispatch(undefined as never)).toBeUndefined();
  expect(event).toHaveBeenCalledWith('network_middleware_error');
});
