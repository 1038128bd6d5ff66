import { loadWhenConnected } from './loadWhenConnected';
import { netInfo } from './netInfo';

const state = { type: 'other', isConnected: true, isInternetReachable: true, details: null };
const downloadError = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('code is asked for until it comes, ever less often', async () => {
  const load = jest.fn().mockRejectedValue(downloadError);
  const loading = loadWhenConnected(load);
  await jest.advanceTimersByTimeAsync(60_000);
  const triesInFirstMinute = load.mock.calls.length;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(triesInFirstMinute).toBeGreaterThan(5);
  expect(load.mock.calls.length - triesInFirstMinute).toBe(2);
  load.mockResolvedValue('There');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await loading).toBe('There');
});

test('without a connection it waits for the next one', async () => {
  let report: Parameters<typeof netInfo.addEventListener>[0] = () => undefined;
  jest.spyOn(netInfo, 'fetch').mockResolvedValue({ ...state, isInternetReachable: false });
  jest.spyOn(netInfo, 'addEventListener').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const load = jest.fn().mockRejectedValueOnce(downloadError).mockResolvedValue('There');
  const loading = loadWhenConnected(load);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(1);
  report(state);
  expect(await loading).toBe('There');
});

test('an error of the code itself counts', async () => {
  const load = jest.fn().mockRejectedValue(new TypeError('No function'));
  await expect(loadWhenConnected(load)).rejects.toThrow('No function');
});
