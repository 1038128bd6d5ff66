import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { clipboard } from '@/platform/clipboard';
import { AnalyticsService } from './analytics/AnalyticsService';
import { getPathParts, googleMapsTripUrl, marketingUrl, openURL, parseUrl, slugify } from './urls';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/browser', () => ({
  browser: { openURL: jest.fn(), canOpenURL: jest.fn(), openInApp: jest.fn() },
}));
jest.mock('@/platform/clipboard', () => ({ clipboard: { setText: jest.fn(async () => undefined) } }));

const platform = jest.mocked(browser);
const alert = jest.mocked(showAlert);
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe('openURL', () => {
  const events: string[] = [];
  beforeEach(() => {
    jest.resetAllMocks();
    jest.mocked(clipboard.setText).mockResolvedValue(undefined);
    events.length = 0;
    jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => void events.push(name));
    jest.spyOn(AnalyticsService, 'exception').mockImplementation((name) => void events.push(name));
  });

  test.each([
    ['https://a.b', true, ['url_open_in_app'], 'openInApp'],
    ['mailto:a@b.c', true, ['url_open'], 'openURL'],
    ['tel:123', false, ['url_open'], 'openURL'],
  ] as const)('%s, in the app: %s', async (url, openInApp, expected, opener) => {
    await openURL(url, { openInApp });
    await settle();
    expect(events).toEqual(expected);
    expect(platform[opener].mock.calls[0][0]).toBe(url);
    expect(alert).not.toHaveBeenCalled();
  });

  test('a page that the in-app browser refuses is opened by the system', async () => {
    platform.openInApp.mockRejectedValue(new Error('no browser'));
    await openURL('https://a.b', { openInApp: true });
    expect(events).toEqual(['url_open_in_app', 'url_open_in_app_failed', 'url_open']);
    expect(platform.openURL).toHaveBeenCalledWith('https://a.b');
  });

  test.each([
    ['mailto:a@b.c', 'a@b.c', 'copy the email address'],
    ['tel:123', '123', 'copy the number'],
    ['geo:45.5,-122.6', 'geo:45.5,-122.6', 'copy the url'],
  ])('a failure of %s offers to copy %s', async (url, copyText, advice) => {
    platform.openURL.mockRejectedValue(new Error('none'));
    platform.canOpenURL.mockResolvedValue(false);
    openURL(url);
    await settle();
    const [title, message, buttons] = alert.mock.calls[0];
    expect(title).toBe('Oops...');
    expect(message).toContain(`We’re having trouble opening ${copyText} from our app.`);
    expect(message).toContain(advice);
    buttons?.[1].onPress?.();
    expect(clipboard.setText).toHaveBeenCalledWith(copyText);
  });

  test('a password-reset token is opened but not reported', async () => {
    openURL('https://a.b/password/reset?reset_password_token=s3cret');
    await settle();
    expect(JSON.stringify(jest.mocked(AnalyticsService.event).mock.calls)).not.toContain('s3cret');
    expect(platform.openURL.mock.calls[0][0]).toContain('s3cret');
  });
});

test.each([
  ['quarvel://camping/oregon', { pathParts: ['camping', 'oregon'] }],
  ['https://www.quarvel.com/camping/oregon/', { pathParts: ['camping', 'oregon', ''] }],
  [
    'a/b?first_key=x%20y&b=1=2&c=%E0%A4%A',
    { pathParts: ['a', 'b'], qp: { firstKey: 'x y', b: '1', c: '%E0%A4%A' } },
  ],
  [
    `https://quarvel.page.link/?link=${encodeURIComponent('https://quarvel.com/list/x?u=1')}&apn=z`,
    { pathParts: ['list', 'x'], qp: { u: '1' } },
  ],
  [undefined, { pathParts: [] }],
])('parseUrl(%s)', (url, expected) => {
  expect(parseUrl(url)).toEqual(expected);
});

test('the small converters', () => {
  expect(getPathParts('')).toEqual([]);
  const photo = 'https://cdn/photo/12/media/Lake.jpg';
  for (const stamps of ['?ixlib=rb-3.1.1&ts=99', '?ixlib=rb-4.0.0&ts=7', '']) {
    expect(slugify(photo + stamps)).toMatch(/^https-cdn-photo-12-media-lake-jpg$/);
  }
  expect(slugify()).toBe('');
  expect(marketingUrl('https&#x3A;&#x2F;&#x2F;host&#x2F;a&#x3F;b=1&amp;c=2')).toBe('https://host/a?b=1&c=2');
  expect(marketingUrl(null)).toBe('');
});

test('a trip opens in Google Maps with its stops between the ends', () => {
  const point = (latitude: number) => ({ latitude, longitude: -1 });
  const base = 'https://www.google.com/maps/dir/?api=1';
  expect(googleMapsTripUrl([point(1)])).toBe(`${base}&origin=1,-1&destination=1,-1`);
  expect(googleMapsTripUrl([1, 2, 3, 4].map(point))).toBe(
    `${base}&origin=1,-1&destination=4,-1&waypoints=2,-1|3,-1`,
  );
});
