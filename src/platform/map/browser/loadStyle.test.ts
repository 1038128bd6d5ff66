import { loadStyle } from './loadStyle';

const URL = 'http://maps.test/search.json';
const kept = new Map<string, unknown>();
const answerOf = (style: unknown) => ({ ok: true, json: async () => style });
class KeptResponse {
  ok = true;
  constructor(private readonly text: string) {}
  json = async () => JSON.parse(this.text);
}
const summer = { sources: {}, layers: [], sprite: 'http://maps.test/pins' };
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeAll(() => {
  const put = async (url: string, answer: unknown) => void kept.set(url, answer);
  const match = async (url: string) => kept.get(url);
  const add = async (url: string) => put(url, url);
  Object.assign(globalThis, { caches: { open: async () => ({ put, add }), match }, Response: KeptResponse });
});

test('a style that was shown is there without a connection, and loaded anew with it', async () => {
  const fetchAnswer = jest.fn(async () => answerOf(summer));
  globalThis.fetch = fetchAnswer as never;
  const onFailed = jest.fn();
  const online = jest.fn();
  loadStyle(URL, { onLoaded: online, onFailed });
  await settle();
  window.dispatchEvent(new Event('online'));
  await settle();
  expect(online.mock.calls).toEqual([[summer]]);

  // The pins.
  expect([...kept.keys()]).toContain('http://maps.test/pins@2x.png');

  fetchAnswer.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const offline = jest.fn();
  const stop = loadStyle(URL, { onLoaded: offline, onFailed });
  await settle();
  expect(offline.mock.calls).toEqual([[summer]]);
  fetchAnswer.mockResolvedValueOnce(answerOf({ name: 'Winter' }));
  window.dispatchEvent(new Event('online'));
  await settle();
  expect(offline).toHaveBeenLastCalledWith({ name: 'Winter' });
  expect(onFailed).not.toHaveBeenCalled();
  stop();
});
