/*
 * Checks the index rules as plain functions, then renders the carousels with fake timers and a
 * stub of the map. The slide test moves the clock by hand, because it looks at the cards before,
 * during and after a slide. The camera test reads the coordinates that reach `setCamera`.
 */
import { act, screen } from '@testing-library/react';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { Text } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import type { MapViewHandle } from '@/platform/map';
import { type MapCamera, MapContext } from '../contexts/MapContext';
import { type ListedPlace, toListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';
import { CarouselCardContext } from './CarouselCardContext';
import { getIndexAfterSwipe, getSelectionIndex } from './carouselIndex';
import { ResultsCarousel } from './ResultsCarousel';
import { SelectedCard } from './SelectedCard';
import { SwipeCarousel } from './SwipeCarousel';

/**
 * The second place has an `id` that differs from its `locationId`, since selections are matched by
 * the latter: '2' finds index 1, '90' finds nothing.
 */
const results = [
  { id: '1', type: 'campgrounds', name: 'Aspen' },
  { id: '90', type: 'locationSearchResults', locationId: 2, name: 'Birch' },
  { id: '3', type: 'campgrounds', name: 'Cedar' },
].map(toListedPlace);
const select = (id: string, origin: SelectedResult['origin'] = 'map'): SelectedResult => ({
  id,
  origin,
  type: 'campgrounds',
  coordinates: [-100, 40],
});

// -2 is NO_CARD and -1 is PENDING: an id missing from the results is pending unless it was
// selected on the map.
test.each([
  [undefined, -2],
  [select('2'), 1],
  [select('90'), -2],
  [select('9', 'autocomplete'), -1],
  [select('9', 'carousel'), -1],
])('%j stands at %d', (selection, index) => {
  expect(getSelectionIndex(results, selection)).toBe(index);
});

// Index, travel and expected index among 3 cards. A travel of 30 is no swipe yet, 31 is; from -1 a
// drag to the left gives -1 + 1 = 0.
test.each([
  ['a short drag', 1, 30, 1],
  ['to the left', 1, -31, 2],
  ['to the right', 1, 31, 0],
  ['a long drag', 0, -900, 1],
  ['before the first', 0, 200, 0],
  ['after the last', 2, -200, 2],
  ['into the results', -1, -200, 0],
])('%s', (_, index, travel, next) => {
  expect(getIndexAfterSwipe(index, travel, 3)).toBe(next);
});

const renderName = ({ name }: ListedPlace) => <Text.Body>{name}</Text.Body>;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['one card', SelectedCard],
  ['cards to swipe', SwipeCarousel],
])('%s: the selected place shows, and stays until it has slid out', async (_, Carousel) => {
  const carousel = (selectedResult?: SelectedResult, list = results) => (
    <CarouselCardContext value={renderName}>
      <Carousel results={list} selectedResult={selectedResult} bottomOffset={20} />
    </CarouselCardContext>
  );
  // The empty list cannot contain this selection, so the card has to appear when results come
  // later.
  const { rerender } = renderKit(carousel(select('9', 'autocomplete'), []));
  rerender(carousel(select('2', 'autocomplete')));
  await wait(50);
  expect(screen.getAllByText('Birch').length).toBeGreaterThan(0);

  rerender(carousel());
  // Less than the 250 ms of the slide out, so the card must still be there.
  await wait(100);
  expect(screen.getAllByText('Birch').length).toBeGreaterThan(0);
  // A new selection stops them on their way.
  rerender(carousel(select('2')));
  // Longer than either slide: had the slide out gone on, its end would have removed the card by
  // now.
  await wait(400);
  expect(screen.getAllByText('Birch').length).toBeGreaterThan(0);
  rerender(carousel());
  await wait(400);
  expect(screen.queryByText('Birch')).toBeNull();
});

// The stub divides view positions by 10, so the visible area ends on the right at (375 - 12) / 10
// = 36.3: [10, 10] lies inside, [100, 10] outside. A pin chosen on the map draws the camera 60% of
// the way from [0, 0] even when it is visible.
test.each([
  ['map', [10, 10], [6, 6]],
  ['carousel', [10, 10], undefined],
  ['carousel', [100, 10], [60, 6]],
  ['autocomplete', [100, 10], [100, 10]],
] as const)('a pin selected by the %s at %j draws the camera to %j', async (origin, pin, centre) => {
  const setCamera = jest.fn();
  const map = {
    getCoordinateFromView: async ([x, y]: number[]) => [x / 10, y / 10],
    getCenter: async () => [0, 0],
  } as unknown as MapViewHandle;
  const references = { map: { current: map }, camera: { current: { setCamera } as unknown as MapCamera } };
  const selection = { ...select('1', origin), coordinates: [...pin] as [number, number] };
  renderKit(
    // jsdom lays nothing out: a measured frame would have no width.
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: 375, height: 667 }}>
      <MapContext value={references}>
        <ResultsCarousel
          results={results}
          selectedResult={selection}
          bottomOffset={20}
          topOffset={20}
          viewportHeight={600}
        />
      </MapContext>
    </SafeAreaFrameContext>,
  );
  await wait(0);
  expect(setCamera.mock.calls[0]?.[0].centerCoordinate).toEqual(centre);
});
