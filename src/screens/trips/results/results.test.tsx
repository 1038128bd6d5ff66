/*
 * Tests the carousel's selection, the card of a stop and the route toast through the store that
 * `renderKit` returns. Components are mounted first and the store is changed afterwards inside
 * `act`, so each check covers the way from dispatch through selectors to the rendered result. Fake
 * timers run in each test, so time passes only when a test advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { useSelectedResult } from '@/map/carousel';
import { SearchMapContext } from '@/map/contexts/SearchMapContext';
import { toListedPlace } from '@/map/search/listedPlace';
import { makeSelectAppliedSearch } from '@/map/search/searchConfigSelectors';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { updateModelsById } from '@/store/models/modelActions';
import { useAppSelector } from '@/store/react';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { displayTrip, type StopFields, setStops } from '../testing/displayTrip';
import { RecalculateRouteToast } from './RecalculateRouteToast';
import { useTripCarousel } from './useTripCarousel';
import { WaypointCarouselCard } from './WaypointCarouselCard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The id is fixed at '12' for stops, stations and campgrounds alike, so only the type can tell
 * them apart. A lookup by id alone would fail the first test.
 */
const select = (type: string) => ({ id: '12', type, origin: 'map' }) as const;
const station = { id: '12', type: 'fuelStations', name: 'Red Arrow' } as never;
const campground = toListedPlace({ id: '12', type: 'campgroundSearchResults' });

const tripMap = { mapKey: 'trip_1', selectAppliedSearch: makeSelectAppliedSearch('trip_1') };
let shown: string | undefined;
/**
 * Runs the carousel's hooks without drawing any cards and leaves the type of the selected result
 * in `shown`, which is undefined if the selection matches none of the results.
 */
function Probe() {
  const { results, selection } = useTripCarousel([campground]);
  shown = useSelectedResult(results, selection)?.type;
  return null;
}

test('the card is that of the selected stop, station or campground, though all have the same id', () => {
  const { store } = renderKit(
    <SearchMapContext value={tripMap}>
      <Probe />
    </SearchMapContext>,
  );
  const show = (update: Parameters<typeof updateTripUI>[0]) => {
    act(() => void store.dispatch(updateTripUI(update)));
    return shown;
  };
  act(() => displayTrip(store, [{ id: '12' }]));
  const stop = { selectedWaypointCarouselResult: select('waypoints') };
  expect(show(stop)).toBe('waypoints');
  // An empty array is not null, so it takes the place of the stops as the list, and the selected
  // stop is no longer found in it.
  expect(show({ fuelStationResults: [] })).toBeUndefined();
  // The list now holds a station with the id of the selected stop, which must not be taken for
  // that stop.
  expect(show({ fuelStationResults: [station] })).toBeUndefined();
  const selectedFuelStationCarouselResult = select('fuelStations');
  expect(show({ selectedWaypointCarouselResult: null, selectedFuelStationCarouselResult })).toBe(
    'fuelStations',
  );
  // The list now comes from the campground search, and the campground in it has the id of the
  // selected stop without being a match.
  expect(show({ activeMode: 'addStop', ...stop })).toBeUndefined();
  act(() => void store.dispatch(updateAppliedSearch({ selectedResult: select('campgroundSearchResults') })));
  expect(shown).toBe('campgroundSearchResults');
});

const SEARCH = 'Search Campgrounds Nearby';
const REMOVE = 'Remove From Trip';
const FUEL: StopFields = { id: '12', name: 'Red Arrow', waypointType: 'fuel_station', subjectId: '3' };

/**
 * Takes the last stop of the displayed trip, which is the one that `renderStop` puts after Moab.
 */
function StopCard() {
  const stop = useAppSelector(selectWaypointsForDisplayedTrip).at(-1);
  return stop ? <WaypointCarouselCard result={stop} /> : null;
}

/**
 * Builds a trip of two stops, Moab and the stop under test, with one segment that leads from the
 * first to the second. The fuel station with id '3' is stored before the trip and within the same
 * `act`, so a stop with that `subjectId` finds it when it is first drawn.
 */
function renderStop(stop: StopFields, userId: string, driveTime: number) {
  const { store } = renderKit(<StopCard />);
  act(() => {
    const bigRig = { id: '3', type: 'fuelStations', bigRig: true };
    store.dispatch(updateModelsById({ fuelStations: { 3: bigRig } }));
    const segments = [{ from: '1', to: '12', driveTime, distance: 42.5 }];
    displayTrip(store, [{ id: '1', name: 'Moab' }, stop], { userId, segments });
  });
  return store;
}

// Each row holds the stop, the user id given to the trip, the drive time and the expected texts in
// their order on the card. The id '1' makes the trip the current user's and '2' somebody else's,
// which removes both buttons. The distance of 42.5 is rounded to 43 miles.
test.each<[string, StopFields, string, number, string[]]>([
  ['an address', { id: '12', waypointType: 'residential_address' }, '1', 61, [SEARCH, REMOVE]],
  ['an address of somebody else', { id: '12', waypointType: 'other' }, '2', 61, []],
  ['a place that is not loaded', { id: '12', waypointType: 'place' }, '1', 61, [REMOVE]],
  ['fuel', FUEL, '1', 61, ['1 hours and 1 minutes, 43 miles, from Moab', 'Big Rig Friendly', REMOVE]],
  ['fuel next door', FUEL, '1', 0, ['Big Rig Friendly', REMOVE]],
])('the card of %s', (_case, stop, userId, driveTime, texts) => {
  renderStop(stop, userId, driveTime);
  // The pattern leaves out the stop's name, so the rows need to list only detail lines and
  // buttons.
  const lines = screen.queryAllByText(/Search|Remove|Friendly|miles/).map(({ textContent }) => textContent);
  expect(lines).toEqual(texts);
});

test('only fuel can be taken from a trip of two stops', () => {
  const press = (stop: StopFields) => {
    const store = renderStop(stop, '1', 0);
    act(() => void store.dispatch(updateTripUI({ selectedWaypointCarouselResult: select('waypoints') })));
    // `press` runs twice in one test and the card of the first call may still be on the page, so
    // the button drawn last is the right one.
    fireEvent.click(screen.getAllByText(REMOVE).at(-1) as HTMLElement);
    // Timers stand still unless moved, so whatever the press delays needs this step before the
    // store is read.
    act(() => void jest.advanceTimersByTime(300));
    return [selectPromptConfig(store.getState())?.title, selectTripUI(store.getState())];
  };
  // With only Moab and this place in the trip the button is disabled, so no prompt opens.
  expect(press({ id: '12', waypointType: 'place' })[0]).toBeUndefined();
  // The prompt is open and the selection is already cleared, before anything has been confirmed.
  expect(press(FUEL)).toEqual([
    'Are you sure you want to delete this stop?',
    expect.objectContaining({ selectedWaypointCarouselResult: null }),
  ]);
});

test('a changed route is told once, after the change, and not for fuel', () => {
  const { store } = renderKit(<RecalculateRouteToast bottomOffset={20} />);
  const stops = [{ id: '1' }, { id: '2' }];
  act(() => displayTrip(store, stops));
  // Plays a change as it is saved: updating begins, the stops change, updating ends. The separate
  // `act` calls give separate renders, without which the hook could not see the step from updating
  // to not updating.
  const update = (next: StopFields[]) => {
    act(() => void store.dispatch(updateTripUI({ isUpdating: true })));
    act(() => setStops(store, next));
    act(() => void store.dispatch(updateTripUI({ isUpdating: false })));
    return screen.queryByText('Your route has changed.') !== null;
  };
  // Six seconds are enough for the toast to go away by itself, as the check after the first wait
  // shows.
  const wait = () => act(() => void jest.advanceTimersByTime(6000));
  // The stops that were loaded count as added.
  expect(update(stops)).toBe(true);
  wait();
  expect(screen.queryByText('Your route has changed.')).toBeNull();
  // Only a fuel stop is added, so the update ends without a change that counts.
  expect(update([...stops, FUEL])).toBe(false);
  // Compared with 1, 2 and the fuel stop, the new list lacks 1 and the fuel stop and adds 3. One
  // difference that is not fuel is enough.
  expect(update([stops[1], { id: '3' }])).toBe(true);
});
