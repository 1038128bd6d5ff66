/*
 * Measures simulated downloads under fake timers, checking the resulting speed, the number of
 * reports and that no timer is left behind.
 */
import { AnalyticsService } from '../analytics/AnalyticsService';
import { speedTest } from './speedTest';

/**
 * The default size is exactly what the speed test expects, so only rows that pass another size or
 * status count as failures.
 */
const answer = (status: number, bytes = 283_901) =>
  ({ status, arrayBuffer: async () => new ArrayBuffer(bytes) }) as Response;
const reported = jest.spyOn(AnalyticsService, 'exception').mockImplementation();

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  reported.mockClear();
});

// 283,901 bytes are about 2.166 megabits of 1,048,576 bits: over two seconds 1.083 per second, and
// at once 2166, because the duration counts as at least 1 ms.
test.each<[string, number, () => Response, number, number]>([
  ['a download of two seconds', 2000, () => answer(200), 1.083, 0],
  ['an answer at once', 0, () => answer(200), 2166, 0],
  ['an error page', 20, () => answer(502), 0, 1],
  ['the log-in page of a Wi-Fi', 50, () => answer(200, 1200), 0, 1],
  ['only a part of the file', 50, () => answer(206), 0, 1],
  [
    'a broken transfer',
    500,
    () => {
      throw new Error('reset');
    },
    0,
    1,
  ],
])('%s', async (_, ms, finish, speed, reports) => {
  global.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    return finish();
  });
  const result = speedTest();
  await jest.advanceTimersByTimeAsync(ms);
  expect(result.getStatus()).toBe('resolved');
  expect(await result).toBeCloseTo(speed, 0);
  expect(reported).toHaveBeenCalledTimes(reports);
  // The timeout must be cleared on success and on failure alike.
  expect(jest.getTimerCount()).toBe(0);
});

test('a clock that the network sets back makes no connection faster', async () => {
  global.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    // Moves only the wall clock; the elapsed time comes from performance.now, so it remains two
    // seconds.
    jest.setSystemTime(Date.now() - 60_000);
    return answer(200);
  });
  const result = speedTest();
  await jest.advanceTimersByTimeAsync(2000);
  // Two digits allow a deviation of 0.005, where the table's zero digits allow 0.5.
  expect(await result).toBeCloseTo(1.083, 2);
});

test('a download that never ends is given up', async () => {
  let signal: AbortSignal | null | undefined;
  global.fetch = jest.fn((_url, init) => {
    signal = init?.signal;
    // Ignores even the abort, so the 0 can come only from the timer at 30,000 ms.
    return new Promise<Response>(() => {});
  });
  const result = speedTest();
  await jest.advanceTimersByTimeAsync(29_999);
  expect(result.getStatus()).toBe('pending');
  await jest.advanceTimersByTimeAsync(1);
  expect(await result).toBe(0);
  expect(signal?.aborted).toBe(true);
});
