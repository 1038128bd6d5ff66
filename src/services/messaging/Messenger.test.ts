import { iterable } from '@/platform/iterable';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { DeviceService } from '@/services/DeviceService';
import * as urls from '@/services/urls';
import { Messenger } from './Messenger';

jest.mock('@/services/urls', () => ({ openURL: jest.fn() }));

const geo = { city: 'Bend', region: 'OR', lat: '44', long: '-121' };
const person = { id: '42', email: 'ann@b.c' };
const nobody = { id: null, email: null };
const placeholder = `${DeviceService.getUniqueID()}@placeholder.email`;

let sdkEmail: string | null;
let calls: unknown[][];
const fetchGeo = jest.fn();

beforeEach(() => {
  sdkEmail = null;
  calls = [];
  global.fetch = fetchGeo.mockResolvedValue({ ok: true, json: async () => geo });
  jest.spyOn(iterable, 'getEmail').mockImplementation(async () => sdkEmail);
  jest.spyOn(iterable, 'setEmail').mockImplementation((email) => {
    sdkEmail = email;
  });
  jest.spyOn(iterable, 'trackEvent').mockImplementation((name, fields) => {
    calls.push([name, fields.email, fields.userId, fields.city]);
  });
  jest.spyOn(iterable, 'updateUser').mockImplementation((fields) => {
    calls.push(['update', fields.email, fields.userId, fields.city]);
  });
  jest.spyOn(iterable, 'trackPushOpen').mockImplementation((push, fields) => {
    calls.push(['push', push, fields.campaignId, fields.city]);
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['a new device', null],
  ["a device that still has somebody's address", 'old@b.c'],
])('launch while signed out, on %s', async (_name, email) => {
  sdkEmail = email;
  await new Messenger(nobody).start();
  expect(calls).toEqual([
    ['mobileAppOpen', placeholder, null, 'Bend'],
    ['update', placeholder, null, 'Bend'],
  ]);
  expect(sdkEmail).toBe(placeholder);
});

test('follows sign-in and sign-out', async () => {
  const messenger = new Messenger(nobody);
  await messenger.start();
  calls = [];
  await messenger.changeUser(person);
  expect(sdkEmail).toBe('ann@b.c');
  await messenger.changeUser({ ...person, email: 'new@b.c' });
  await messenger.changeUser(nobody);
  expect(sdkEmail).toBe(placeholder);
  expect(calls).toEqual([
    ['update', 'ann@b.c', '42', 'Bend'],
    ['update', placeholder, null, 'Bend'],
  ]);
});

test('a geo-IP host that never answers costs 3 seconds and the place', async () => {
  jest.useFakeTimers();
  fetchGeo.mockImplementation(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  const started = new Messenger(person).start();
  await jest.advanceTimersByTimeAsync(3000);
  await started;
  expect(calls).toEqual([
    ['mobileAppOpen', 'ann@b.c', '42', undefined],
    ['update', 'ann@b.c', '42', undefined],
  ]);
});

test.each<[string, () => Promise<boolean>]>([
  ['fails to start', () => Promise.reject(new Error('broken'))],
  ['is not set up', () => Promise.resolve(false)],
])('a service that %s stays idle', async (_name, initialize) => {
  jest.spyOn(iterable, 'initialize').mockImplementation(initialize);
  const messenger = new Messenger(nobody);
  await messenger.start();
  await messenger.changeUser(person);
  expect(calls).toEqual([]);
});

test('a failure later on is reported, not thrown', async () => {
  const exception = jest.spyOn(AnalyticsService, 'exception');
  const messenger = new Messenger(nobody);
  await messenger.start();
  jest.mocked(iterable.getEmail).mockRejectedValue(new Error('broken'));
  await messenger.changeUser(person);
  expect(exception).toHaveBeenCalledWith('messaging_service_failed', expect.any(Error));
});

test.each<[url: string, isHandled: boolean, opened: string | undefined]>([
  ['quarvel://camping/oregon', true, 'quarvel://camping/oregon'],
  ['https://quarvel.com/camping/oregon', true, 'quarvel://camping/oregon'],
  ['quarvel://magazine/tents', false, 'https://quarvel.com/magazine/tents'],
  ['https://quarvel.com.evil.example/', false, undefined],
  ['', false, undefined],
])('link %p', async (url, isHandled, opened) => {
  const openURL = jest.mocked(urls.openURL).mockClear();
  const push = { campaignId: 1, templateId: 2, messageId: 'm' };
  jest.spyOn(iterable, 'getAttributionInfo').mockResolvedValue(push);
  expect(new Messenger(nobody).openLink(url)).toBe(isHandled);
  await new Promise((resolve) => setTimeout(resolve));
  expect(openURL.mock.calls).toEqual(opened ? [[opened]] : []);
  expect(calls).toEqual(isHandled ? [['push', push, 1, 'Bend']] : []);
});
