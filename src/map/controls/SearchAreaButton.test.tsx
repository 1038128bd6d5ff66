/*
 * Checks when the search pill appears and what pressing it stores. The button renders under the
 * real movement provider but with a hand-made search map, so each test fixes the zoom while it
 * drives the movement through handlers that a helper component captures. Fake timers make the
 * delay exact, and the press is judged by the applied search in the store.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { MapEventContextProvider, useMapEventContext } from '../contexts/MapEventContext';
import { SearchMapContext } from '../contexts/SearchMapContext';
import { makeSelectAppliedSearch } from '../search/searchConfigSelectors';
import { SearchAreaButton } from './SearchAreaButton';

// The button reads the route name; only that hook is replaced, and the rest of the module stays
// real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'Search' }),
}));

let events: ReturnType<typeof useMapEventContext>;
function Watcher() {
  events = useMapEventContext();
  return null;
}

const visibleBounds = [
  [-120, 45],
  [-122, 43],
] as [[number, number], [number, number]];

function renderButton(zoomLevel: number) {
  // Built outside the selectors so that they return the same reference on each call; a new object
  // each time would look like a change to the store hook.
  const applied = { canSearchRegion: true };
  const mapState = { zoomLevel, visibleBounds };
  const searchMap = { mapKey: 'a', selectAppliedSearch: () => applied, selectMapState: () => mapState };
  return renderKit(
    <SearchMapContext value={searchMap}>
      <MapEventContextProvider>
        <Watcher />
        <SearchAreaButton />
      </MapEventContextProvider>
    </SearchMapContext>,
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the pill shows a moment after the map has come to rest, and hides while it moves', () => {
  const { store } = renderButton(5);
  // The press goes through an offline guard, so the store is first told that the internet is
  // reachable.
  act(() => store.dispatch({ type: 'UPDATE_NETWORK_STATUS', payload: { isInternetReachable: true } }));
  // 290 ms fall short of the 300 ms delay; the next 10 ms complete it, so the movement after that
  // has a visible pill to hide.
  wait(290);
  expect(screen.queryByText('Search This Area')).toBeNull();
  wait(10);
  act(() => events.watchOnRegionIsChanging?.());
  expect(screen.queryByText('Search This Area')).toBeNull();
  act(() => events.watchOnRegionDidChange?.({ properties: { isUserInteraction: true } }));
  wait(300);
  fireEvent.click(screen.getByText('Search This Area'));
  expect(makeSelectAppliedSearch('a')(store.getState() as never)?.query).toBe('Map Area');
});

test('not from as far away as zoom 4', () => {
  renderButton(4);
  wait(1000);
  expect(screen.queryByText('Search This Area')).toBeNull();
});
