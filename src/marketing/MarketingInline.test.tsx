import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { MarketingInline } from './MarketingInline';
import { MarketingService } from './MarketingService';
import { Content } from './templates/Content';
import { MarketingContext } from './templates/MarketingContext';
import type { MarketingDisplay, MarketingPageContent } from './types';

jest.mock('./templates/Content', () => ({ Content: jest.fn() }));

const displays: Record<string, Required<MarketingDisplay>> = {};
const unregister = jest.fn();
let pages: Record<string, MarketingPageContent>;

async function pass() {
  for (let turn = 0; turn < 5; turn++) await act(() => jest.advanceTimersByTimeAsync(100));
}
const requested = jest.fn();
const log: string[] = [];

// It would be loaded while the clock stands.
beforeAll(() => import('./inline/InlineContent'));

beforeEach(() => {
  jest.useFakeTimers();
  pages = {};
  log.length = 0;
  jest.mocked(Content).mockImplementation(({ params }) => <Text.Body>{JSON.stringify(params)}</Text.Body>);
  jest.spyOn(MarketingService, 'getPageContent').mockImplementation(async (id) => pages[id]);
  jest.spyOn(MarketingService, 'registerMarketingDisplay').mockImplementation((name, setContent, clear) => {
    displays[name] = { setContent, clearContent: clear ?? (() => {}) };
    if (pages[name]) setContent(pages[name]);
    return unregister;
  });
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => void log.push(name));
  jest.spyOn(AnalyticsService, 'exception').mockImplementation((name) => void log.push(name));
  requested.mockReset().mockResolvedValue({});
  global.fetch = requested;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a slot shows what the marketing service offers, until it is cleared', async () => {
  const seen: boolean[] = [];
  const { unmount } = renderKit(
    <MarketingContext value={[{ params: { c: 'around' } }] as never}>
      <MarketingInline
        screenType="spot"
        params={{ b: 'slot', c: 'slot' }}
        onVisibilityChange={(isShown) => seen.push(isShown)}
      />
    </MarketingContext>,
  );
  await pass();
  expect(screen.queryByText(/./)).toBeNull();
  act(() => displays.spot.setContent({ params: { a: 'page', b: 'page', c: 'page' } }));
  await pass();
  expect(screen.getByText('{"a":"page","b":"slot","c":"around"}')).toBeTruthy();
  act(() => displays.spot.clearContent());
  expect(screen.queryByText(/./)).toBeNull();

  act(() => {
    displays.spot.setContent({});
    displays.spot.clearContent();
  });
  await pass();
  expect(screen.queryByText(/./)).toBeNull();
  expect(seen).toEqual(expect.arrayContaining([false, true]));
  unmount();
  expect(unregister).toHaveBeenCalled();
});

test.each<[string, object, string[], string[]]>([
  [
    'tells the sponsor and us',
    { trackingPixels: { a: 'https://a.test', count: 3, b: 'https://b.test' }, firebaseEvent: 'spot_seen' },
    ['https://a.test', 'https://b.test'],
    ['spot_seen'],
  ],
  [
    'reports a pixel that fails, and asks for the others',
    { trackingPixels: { a: 'https://down.test', b: 'https://b.test' }, firebaseEvent: 'spot_seen' },
    ['https://down.test', 'https://b.test'],
    ['fetch_image_failed', 'Error tracking impression'],
  ],
  ['stands pixels that are none', { trackingPixels: 'https://a.test', firebaseEvent: {} }, [], []],
])('a spot that is seen %s', async (_, params, urls, reports) => {
  requested.mockImplementation(async (url) => {
    if (url.includes('down')) throw new Error('down');
  });
  pages = { spot: { params: { ...params, marginTop: '12@s' } } };
  renderKit(<MarketingInline config={{ screenType: 'spot' }} isAd onMountAdTracking />);
  await pass();
  expect(requested.mock.calls.map(([url]) => url)).toEqual(urls);
  expect(log).toEqual(reports);
});

test('the next page in a slot starts with its own values', async () => {
  jest.mocked(Content).mockImplementation(({ params }) => {
    const [first] = useState(params);
    return <Text.Body>{JSON.stringify(first)}</Text.Body>;
  });
  renderKit(<MarketingInline screenType="spot" />);
  for (const title of ['One', 'Two']) {
    act(() => displays.spot.setContent({ params: { title } }));
    await pass();
    expect(screen.getByText(`{"title":"${title}"}`)).toBeTruthy();
  }
});

test('a slot inside a page measures itself, whatever the page says to do then', async () => {
  pages = { spot: { params: { firebaseEvent: 'spot_seen' } } };
  const visibilitySensorConfig = { onPositionChange: 'x', onChange: 5 } as object;
  renderKit(<MarketingInline config={{ screenType: 'spot', isAd: true, visibilitySensorConfig }} />);
  await pass();
  expect(screen.getByText('{"firebaseEvent":"spot_seen"}')).toBeTruthy();
});

test('a page that holds its own slot draws it once', async () => {
  pages = { spot: {}, other: {} };
  jest.mocked(Content).mockImplementation(() => (
    <>
      <Text.Body>Page</Text.Body>
      <MarketingInline screenType="spot" />
      <MarketingInline screenType="other" />
    </>
  ));
  renderKit(<MarketingInline screenType="spot" />);
  await pass();
  expect(screen.getAllByText('Page')).toHaveLength(2);
});

test('a sponsor neither lies over the page nor pushes it away', async () => {
  pages.spot = { params: { marginTop: '-2000@s', marginBottom: '2000@s' } };
  const { container } = renderKit(<MarketingInline screenType="spot" isAd />);
  await pass();
  const { marginTop, marginBottom } =
    container.querySelector<HTMLElement>('[style*="margin-bottom"]')?.style ?? {};
  expect([marginTop, marginBottom]).toEqual(['0px', '100px']);
});
