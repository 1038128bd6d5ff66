import type { PackListener } from '../types';
import { downloadPack, type Pack } from './downloadPack';

const addresses = Array.from({ length: 20 }, (_, index) => `https://map.test/${index}`);
const pack: Pack = {
  name: '1',
  styleURL: addresses[0],
  minZoom: 7,
  maxZoom: 12,
  bounds: [
    [1, 1],
    [0, 0],
  ],
  addresses,
};

interface Answer {
  url: string;
  headers: Map<string, string>;
}

const kept = new Map<string, Answer>();
const cache = {
  keys: async () => [...kept.values()],
  matchAll: async () => [...kept.values()],
  put: async (url: string, { headers }: Answer) => void kept.set(url, { url, headers }),
};
const listener: jest.Mocked<PackListener> = { onProgress: jest.fn(), onError: jest.fn() };
const load = jest.fn();
const answer = async () => ({ ok: true, headers: new Map(), arrayBuffer: async () => new ArrayBuffer(10) });
const run = async (control = new AbortController()) => {
  const done = downloadPack(pack, control, () => listener);
  await jest.advanceTimersByTimeAsync(60_000);
  await done;
};
const lastProgress = () => listener.onProgress.mock.lastCall?.[1];

const original = { fetch: globalThis.fetch, caches: globalThis.caches, Response: globalThis.Response };
beforeAll(() => {
  class FakeResponse {
    headers: Map<string, string>;
    constructor(_content: unknown, { headers }: { headers: Record<string, string> }) {
      this.headers = new Map(Object.entries(headers));
    }
  }
  Object.assign(globalThis, { fetch: load, caches: { open: async () => cache }, Response: FakeResponse });
});
afterAll(() => Object.assign(globalThis, original));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  kept.clear();
  load.mockReset().mockImplementation(answer);
});
afterEach(() => jest.useRealTimers());

test('counts all that comes in side by side, through a short loss of the connection', async () => {
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await run();
  expect(lastProgress()).toEqual({ name: '1', percentage: 100, completedResourceSize: 200 });
  expect(listener.onError).not.toHaveBeenCalled();
});

test('goes on where it was paused', async () => {
  const control = new AbortController();
  load.mockImplementation(async () => {
    if (kept.size >= 10) control.abort();
    return answer();
  });
  await run(control);
  expect(kept.size).toBeLessThan(20);
  const missing = 20 - kept.size;
  load.mockReset().mockImplementation(answer);
  await run();
  expect(load).toHaveBeenCalledTimes(missing);
  expect(lastProgress()).toMatchObject({ percentage: 100, completedResourceSize: 200 });
});

test('tells once that the map does not answer', async () => {
  load.mockResolvedValue({ ok: false, status: 500 });
  await run();
  expect(listener.onError.mock.calls).toEqual([
    [
      { name: '1', bounds: pack.bounds },
      { name: '1', message: 'The map answered with 500' },
    ],
  ]);
});
