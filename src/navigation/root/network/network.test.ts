import { basicInstance } from '@/api/clients';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { setDevOverrides } from '@/store/devOverrides/devOverridesSlice';
import { selectIsInternetReachable } from '@/store/network/networkSelectors';
import { store } from '@/store/store';
import { ping, setPingResults } from './ping';
import { updateNetworkStatus } from './updateNetworkStatus';

const get = jest.spyOn(basicInstance, 'get');
const isReachable = () => selectIsInternetReachable(store.getState());

async function pingWith(answers: boolean) {
  if (answers) get.mockResolvedValueOnce({ status: 204 });
  else get.mockRejectedValueOnce(new Error('timeout'));
  await store.dispatch(ping());
  return isReachable();
}

beforeEach(() => {
  setPingResults([1, 1, 1]);
  store.dispatch(
    updateNetworkStatus({ type: 'ping', isConnected: true, isInternetReachable: true, details: null }),
  );
});

test('one failed ping is no loss, two of the last three are, and one answer ends it', async () => {
  expect(await pingWith(false)).toBe(true);
  expect(await pingWith(false)).toBe(false);
  expect(await pingWith(true)).toBe(true);
  expect(await pingWith(false)).toBe(false);
});

test('while the state is set by hand a ping changes nothing', async () => {
  store.dispatch(setDevOverrides({ showManualNetworkToggle: true }));
  get.mockClear();
  await store.dispatch(ping());
  expect(get).not.toHaveBeenCalled();
  store.dispatch(setDevOverrides({ showManualNetworkToggle: false }));
  await pingWith(false);
  expect(await pingWith(true)).toBe(true);
});

test.each([
  ['wifi', { strength: 80, frequency: 2412, ssid: 'home' }, { type: 'wifi', strength: 80, frequency: 2412 }],
  [
    'cellular',
    { carrier: 'X', cellularGeneration: '4g' },
    { type: 'cellular', carrier: 'X', cellularGeneration: '4g' },
  ],
  ['none', null, undefined],
])('a state of type %s reports what is known of it', (type, details, reported) => {
  const event = jest.spyOn(AnalyticsService, 'event').mockClear();
  updateNetworkStatus({ type, isConnected: true, isInternetReachable: true, details });
  if (reported) expect(event).toHaveBeenCalledWith('network_status', reported);
  else expect(event).not.toHaveBeenCalled();
});
