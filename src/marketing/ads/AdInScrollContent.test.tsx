import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { ViewportContext } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import { AdInScrollContent } from './AdInScrollContent';
import { GAMBannerAd } from './GAMBannerAd';

jest.mock('./GAMBannerAd', () => ({ GAMBannerAd: jest.fn() }));

const WINDOW_HEIGHT = 667;
let top: number;
let setOffset: (y: number) => void;

function List() {
  const [scrollY, setScrollY] = useState(0);
  setOffset = setScrollY;
  const layout = { viewportTop: 0, viewportHeight: WINDOW_HEIGHT, viewportBottom: WINDOW_HEIGHT };
  return (
    <ViewportContext
      value={{ ...layout, scrollY, viewportConfig: {}, registerScroll() {}, registerLayout() {} }}
    >
      <AdInScrollContent adCode="row" adSizes={['MEDIUM_RECTANGLE']} loadTimeout={3000} />
    </ViewportContext>
  );
}

/** Moves the row; tells whether its ad is there and counts as visible. */
async function moveTo(y: number) {
  top = y;
  act(() => setOffset(y));
  await act(() => jest.advanceTimersByTimeAsync(50));
  return screen.queryByTestId(/ad/)?.dataset.testid;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest
    .mocked(GAMBannerAd as unknown as jest.Mock)
    .mockImplementation(({ manualImpressionConfig: { adSpotIsVisible } }) => (
      <i data-testid={adSpotIsVisible ? 'ad in view' : 'ad'} />
    ));
  // The window is as high as its root element.
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(WINDOW_HEIGHT);
  jest
    .spyOn(HTMLElement.prototype, 'getBoundingClientRect')
    .mockImplementation(() => ({ left: 0, top, width: 300, height: 250 }) as DOMRect);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an ad in a list is created when its row comes near, and stays', async () => {
  renderKit(<List />);
  const rows: [y: number, ad: string | undefined][] = [
    [2.5 * WINDOW_HEIGHT, undefined],
    [0, undefined],
    [1.6 * WINDOW_HEIGHT, 'ad'],
    [WINDOW_HEIGHT - 120, 'ad'],
    [WINDOW_HEIGHT - 125, 'ad in view'],
    [2.5 * WINDOW_HEIGHT, 'ad'],
  ];
  for (const [y, ad] of rows) expect([y, await moveTo(y)]).toEqual([y, ad]);
});
