/*
 * Drives the key-value map with fake timers and a mocked file, to pin down when it writes, how
 * often, and how early changes merge with stored ones.
 */
import { resolver } from '@/utils/resolver';
import { readFile, writeFile } from './files';
import { KeyValueClass } from './KeyValue';

jest.mock('./files', () => ({ readFile: jest.fn(), writeFile: jest.fn() }));
const read = readFile as jest.Mock;
const write = writeFile as jest.Mock;
/**
 * Jest keeps arguments by reference, so these are the map's own objects and show changes made
 * after the write as well.
 */
const written = () => write.mock.calls.map(([, items]) => items);

beforeEach(() => {
  jest.useFakeTimers();
  read.mockReset().mockResolvedValue({});
  // Serialising the items makes the mock fail on values that could not go into a JSON file.
  write.mockReset().mockImplementation(async (_path, items) => Boolean(JSON.stringify(items)));
});
afterEach(() => jest.useRealTimers());

async function ready() {
  const store = new KeyValueClass();
  await store.initialize();
  return store;
}

test('a burst of changes is readable at once and costs one write, 5 s after the first', async () => {
  const store = await ready();
  for (let i = 0; i < 10; i++) {
    store.setItem(`k${i}`, i);
    expect(store.getItem(`k${i}`)).toBe(i);
    jest.advanceTimersByTime(100);
  }
  // The loop has used 1000 ms, so this reaches 4999 ms after the first change, and the next
  // millisecond triggers the write.
  await jest.advanceTimersByTimeAsync(3999);
  expect(write).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(Object.keys(written()[0])).toHaveLength(10);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(write).toHaveBeenCalledTimes(1);
});

test('a change during a write leads to a second write, never to two at a time', async () => {
  const store = await ready();
  const running = resolver<boolean>();
  // Stays unsettled until the test resolves it, which keeps the first write running.
  write.mockReturnValueOnce(running);
  store.setItem('a', 1);
  await jest.advanceTimersByTimeAsync(5000);
  // Removing an unknown key still counts as a change, and that is enough to require another write.
  store.removeItem('missing');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(write).toHaveBeenCalledTimes(1);
  running.resolve(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(write).toHaveBeenCalledTimes(2);
});

test('what a full device refuses is written once it has room', async () => {
  const store = await ready();
  write.mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  store.setItem('a', 1);
  // Writes fall at 5, 10 and 15 s. The first two are refused, the third succeeds, and the
  // remaining 45 s bring no more.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(write).toHaveBeenCalledTimes(3);
});

test('changes made before the file is read lie on top of it, and nothing is written earlier', async () => {
  const reading = resolver<object>();
  read.mockReturnValue(reading);
  const store = new KeyValueClass();
  const initialized = store.initialize();
  store.setItem('mine', 'new');
  // The key isn't in memory yet, so its removal has to be remembered until the file's contents
  // arrive.
  store.removeItem('gone');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(write).not.toHaveBeenCalled();
  reading.resolve({ mine: 'old', gone: 1, kept: 2 });
  await initialized;
  await jest.advanceTimersByTimeAsync(5000);
  expect(written()).toEqual([{ mine: 'new', kept: 2 }]);
});

test('a file that holds no object gives an empty map', async () => {
  read.mockResolvedValue([1]);
  const store = await ready();
  expect(store.getItem('0')).toBeUndefined();
  // A plain property lookup would find the inherited method, so only own keys may count.
  expect(store.getItem('toString')).toBeUndefined();
});
