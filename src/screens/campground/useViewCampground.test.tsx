/*
 * Runs the hook once per table row against a store whose trip 1 has a single stop, campground 8,
 * and checks the params handed to a mocked navigate. The rows vary only the record and the map key
 * while the store stays the same, so a different tripAction comes from one of those two.
 */
import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { SearchMapContext } from '@/map/contexts/SearchMapContext';
import { NavigationService } from '@/navigation/NavigationService';
import { updateActiveModels, updateModelsById } from '@/store/models/modelActions';
import { updateUI } from '@/store/ui/uiSlice';
import { useViewCampground } from './useViewCampground';

/**
 * The record's own id differs from its locationId, so the expected campgroundId of '8' proves that
 * the place's id is used, turned from a number into a string.
 */
const result = { id: 'r1', type: 'locationSearchResults', locationId: 8, locationType: 'campground' };

test.each<[string, object, string, object]>([
  ['a result by its place', result, 'search_tab', { campgroundId: '8', locationType: 'campground' }],
  [
    'a station',
    { id: '3', type: 'waterStations' },
    'search_tab',
    { campgroundId: '3', locationType: 'water_station' },
  ],
  ['a stop of the trip', result, 'trip_1', { campgroundId: '8', tripAction: 'remove' }],
  [
    'another place',
    { id: '9', type: 'campgrounds', photosCount: 2 },
    'trip_1',
    { tripAction: 'add', hasMedia: true },
  ],
])('opens the page of %s', (_case, record, mapKey, params) => {
  // The empty mock keeps real navigation from running. The checks read the last call, so calls
  // made by earlier rows do not matter.
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const { store } = connectFakeApi();
  store.dispatch(
    updateModelsById({
      trips: { 1: { id: '1', type: 'trips' } },
      waypoints: {
        5: { id: '5', type: 'waypoints', tripId: '1', subjectId: '8', waypointType: 'campground', order: 1 },
      },
    }),
  );
  store.dispatch(updateActiveModels({ waypoints: { trips: { 1: ['5'] } } }));
  store.dispatch(updateUI({ displayedTripId: '1' }));
  const { result: view } = renderHook(useViewCampground, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <SearchMapContext.Provider value={{ mapKey }}>{children}</SearchMapContext.Provider>
      </Provider>
    ),
  });
  view.current(record, true);
  expect(navigate).toHaveBeenLastCalledWith(
    'MainCampgroundDetails',
    expect.objectContaining({ fromSearch: true, ...params }),
  );
  // objectContaining ignores extra keys, so the absence of tripAction on the search tab needs this
  // separate check.
  const shown = navigate.mock.lastCall?.[1] as object;
  expect('tripAction' in shown).toBe(mapKey === 'trip_1');
});
