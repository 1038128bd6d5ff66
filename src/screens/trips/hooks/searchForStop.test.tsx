/*
 * Runs the hooks that begin a search for a stop against a test store and a fake api, and looks at
 * the trip's mode, the stop to be replaced and the applied search. openTrip sets up two stops
 * joined by a single leg from 5 to 6. It returns the hooks' functions along with getters that read
 * the store afresh, since the tests call several functions in a row and check after each.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { searchInstance } from '@/api/clients';
import { makeSelectAppliedSearch } from '@/map/search/searchConfigSelectors';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripUI } from '../state/tripUISelectors';
import { useTripActionButtons } from '../stops/useTripActionButtons';
import { displayTrip } from '../testing/displayTrip';
import { useAddWaypointNearTarget, useMarkWaypointToReplace } from './useSearchAroundStop';

const stops = [
  { id: '5', latitude: 40, longitude: -110 },
  { id: '6', latitude: 41, longitude: -111 },
];

function openTrip() {
  const { api, store } = connectFakeApi();
  // The search client is separate from the store, so it has to be pointed at the fake api as well.
  searchInstance.defaults.adapter = api.adapter;
  displayTrip(store, stops, { segments: [{ from: '5', to: '6' }] });
  // tripRoute is here to be dropped when a search on a leg or around a stop begins, while price
  // has to survive both.
  store.dispatch(updateAppliedSearch({ searchFilters: { tripRoute: '1', price: 'free' } }));
  const { result } = renderHook(
    () => ({
      addOnLeg: useTripActionButtons(),
      addNear: useAddWaypointNearTarget(),
      replace: useMarkWaypointToReplace(),
    }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  return {
    api,
    ...result.current,
    stop: selectWaypointsForDisplayedTrip(store.getState())[0],
    getMode: () => selectTripUI(store.getState())?.activeMode,
    getReplaced: () => selectTripUI(store.getState())?.waypointToReplace?.id,
    // The key is the one that getTripMapKey builds for trip 1.
    getSearch: () => makeSelectAppliedSearch('trip_1')(store.getState()),
  };
}

test('a stop is searched on the leg that begins at a stop', async () => {
  const { api, addOnLeg, getMode, getSearch } = openTrip();
  const before = getSearch();
  // Nothing leads on from the last stop.
  addOnLeg('addStop', '6');
  // The mode and the search are both as before, so the press has begun nothing.
  expect([getMode(), getSearch()]).toEqual(['summary', before]);

  addOnLeg('addFuel', '5');
  expect(getMode()).toBe('addFuel');
  // addOnLeg gives nothing to await, so the test waits until the request shows up.
  await waitFor(() => expect(api.exchanges).toHaveLength(1));
  expect(decodeURIComponent(String(api.exchanges[0].config.url))).toContain('[trip-segment]=5');

  addOnLeg('addStop', '5');
  expect(getMode()).toBe('addStop');
  expect(getSearch()?.searchFilters).toEqual({ tripSegment: '5', price: 'free' });
  // The bounds are the north-east corner and then the south-west one, longitude first. Rounding to
  // a tenth of a degree hides the margin of one mile, which is about 0.014 degrees of latitude.
  const [[east, north], [west, south]] = getSearch()?.searchBounds ?? [[], []];
  expect([east, north, west, south].map((side) => Math.round(Number(side) * 10) / 10)).toEqual([
    -110, 41, -111, 40,
  ]);

  addOnLeg('customStop', '5');
  expect(getMode()).toBe('customStop');
});

test('a stop is searched around another one, beside it or in its place', () => {
  const { addNear, replace, stop, getMode, getReplaced, getSearch } = openTrip();
  addNear(stop);
  // Adding beside a stop must not mark it for replacement; the same stop is marked two lines on.
  expect([getMode(), getReplaced()]).toEqual(['addStop', undefined]);
  replace(stop);
  expect([getMode(), getReplaced()]).toEqual(['replaceStop', '5']);
  const { bbox, ...others } = getSearch()?.searchFilters ?? {};
  expect(others).toEqual({ price: 'free' });
  // bbox is text in the order west, south, east, north. The middle of each pair has to be stop 5,
  // at -110 and 40.
  const [west, south, east, north] = String(bbox).split(',').map(Number);
  expect([(west + east) / 2, (south + north) / 2].map(Math.round)).toEqual([-110, 40]);
  // A degree of latitude is about 69 miles, so the box is some 50 miles from south to north.
  expect((north - south) * 69).toBeCloseTo(50, 0);
});
