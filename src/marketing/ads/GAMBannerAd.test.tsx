import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { BannerAdView, type BannerAdViewProps } from '@/platform/googleAds';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { FallbackAdConfig } from './fallbackImages';
import { GAMBannerAd, type GAMBannerAdProps } from './GAMBannerAd';

jest.mock('@/platform/googleAds', () => ({ BannerAdView: jest.fn() }));

let request: BannerAdViewProps | undefined;
const recordManualImpression = jest.fn();
const events: [string, object?][] = [];
const namesOfEvents = () => events.map(([name]) => name.replace('banner_ad_', ''));

const images = { a: 'ads/a.png', b: 'ads/b.png', c: 'ads/c.png' };
const fallback: FallbackAdConfig = {
  enabled: true,
  forceShowFallback: false,
  imageConfig: { BANNER: { imageUrls: images, defaultImageUrl: 'b' } },
};

beforeEach(() => {
  jest.useFakeTimers();
  request = undefined;
  events.length = 0;
  jest
    .spyOn(AnalyticsService, 'event')
    .mockImplementation((name, params) => void events.push([name, params]));
  jest.mocked(BannerAdView).mockImplementation((props) => {
    request = props;
    if (props.ref && 'current' in props.ref) props.ref.current = { recordManualImpression };
    return null;
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  recordManualImpression.mockClear();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const load = (width = 320, height = 50) => act(() => request?.onLoaded({ width, height }));
const getImage = () => document.querySelector('img')?.src.replace(/.*\/ads\//, '');

function draw(props: Partial<GAMBannerAdProps> = {}) {
  const calls: string[] = [];
  const log = (name: string) => () => void calls.push(name);
  const defaults: GAMBannerAdProps = {
    adCode: 'spot',
    adSizes: ['BANNER'],
    isEnabled: true,
    loadTimeout: 3000,
    onAdSpaceFilled: log('filled'),
    onLoadSuccess: log('success'),
    onLoadFailed: log('failed'),
    onLoadFinished: log('finished'),
  };
  const { rerender } = renderKit(<GAMBannerAd {...defaults} {...props} />);
  return {
    calls,
    update: (more: typeof props) => rerender(<GAMBannerAd {...defaults} {...props} {...more} />),
  };
}

test('an ad that comes in time is shown and reported', async () => {
  const { calls } = draw({ customTargeting: { state: 'Oregon', category: null } });
  expect(request).toMatchObject({
    sizes: ['BANNER'],
    customTargeting: { state: 'Oregon' },
    manualImpressions: true,
  });
  await pass(800);
  load(319.6);
  await pass(5000);
  expect(calls).toEqual(['filled', 'success', 'finished']);
  const info = { adSize: 'BANNER', loadTimeMs: 800, width: 320, height: 50 };
  expect(events).toEqual([
    ['banner_ad_load_success', expect.objectContaining(info)],
    ['gam_banner_ad_impression', expect.objectContaining({ ...info, impressionTimeMs: 1800 })],
  ]);
  expect(recordManualImpression).toHaveBeenCalledTimes(1);
});

test.each<[string, Partial<GAMBannerAdProps>, string[], string | undefined]>([
  ['collapses', { hideOnLoadFailed: true }, ['failed', 'finished'], undefined],
  ['gives way to a picture', { fallbackAdConfig: fallback }, ['filled', 'failed', 'finished'], 'b.png'],
  [
    'collapses where no picture has its size',
    { fallbackAdConfig: fallback, adSizes: ['LEADERBOARD'], hideOnLoadFailed: true },
    ['failed', 'finished'],
    undefined,
  ],
])('an ad that comes too late %s', async (_, props, expected, image) => {
  const { calls } = draw(props);
  await pass(2999);
  expect(events).toEqual([]);
  await pass(1);
  load();
  await pass(5000);
  expect(calls).toEqual(expected);
  expect(getImage()).toBe(image);
  expect(events).toEqual([
    [
      'banner_ad_load_failed',
      expect.objectContaining({ error: 'timeout', message: 'Ad load timeout of 3000ms reached' }),
    ],
  ]);
});

test('an ad without a size is none', async () => {
  const { calls } = draw({ fallbackAdConfig: fallback });
  load(0);
  expect(getImage()).toBe('b.png');
  expect(calls).toEqual(['filled']);
  await pass(3000);
  expect(calls).toContain('failed');
});

test('pictures take turns, and a press on one is reported', () => {
  const cycled = { ...fallback.imageConfig.BANNER, imageUrls: images, cycle: true };
  draw({
    fallbackAdConfig: { ...fallback, imageConfig: { BANNER: cycled }, imageCycleModulator: 5 },
  });
  act(() => request?.onFailed(new Error('no fill')));
  expect(getImage()).toBe('c.png');
  fireEvent.click(screen.getByLabelText('Sponsor'));
  expect(namesOfEvents()).toEqual(
    expect.arrayContaining(['load_failed', 'fallback_image_display', 'fallback_image_click']),
  );
});

test('a picture can be shown without asking for an ad', async () => {
  const { calls } = draw({ fallbackAdConfig: { ...fallback, forceShowFallback: true } });
  await pass(5000);
  expect([request, getImage(), calls]).toEqual([undefined, 'b.png', ['filled', 'finished']]);
});

test('a placement that is off asks for nothing and has finished', () => {
  const { calls } = draw({ isEnabled: false });
  expect([request, calls]).toEqual([undefined, ['finished']]);
});

test('an impression takes a second in view without a break, once the ad is there', async () => {
  const see = (adSpotIsVisible: boolean) => ({ manualImpressionConfig: { enabled: true, adSpotIsVisible } });
  const { update } = draw(see(true));
  await pass(2000);
  load();
  await pass(900);
  update(see(false));
  await pass(500);
  update(see(true));
  await pass(999);
  expect(recordManualImpression).not.toHaveBeenCalled();
  await pass(1);
  update(see(false));
  update(see(true));
  await pass(2000);
  expect(recordManualImpression).toHaveBeenCalledTimes(1);
});
