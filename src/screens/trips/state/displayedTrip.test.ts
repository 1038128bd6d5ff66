import { stateAfter as after, signIn, withModels } from '@/store/testing/stateAfter';
import { updateUI } from '@/store/ui/uiSlice';
import {
  selectDisplayedTrip,
  selectIsDisplayedTripCurrentUsers,
  selectShouldDisableWaypointRemoval,
  selectWaypointsForDisplayedTrip,
} from './displayedTrip';

test('the displayed trip with its stops', () => {
  const stop = (id: string, order: number, waypointType: string) => ({
    id,
    type: 'waypoints',
    order,
    waypointType,
  });
  const state = after([
    signIn,
    withModels(
      { id: '3', type: 'trips', userId: '7' },
      stop('1', 2, 'campground'),
      stop('2', 1, 'fuel_station'),
      stop('4', 3, 'campground'),
    ),
    {
      type: 'UPDATE_ACTIVE_MODELS',
      payload: { activeModels: { waypoints: { trips: { 3: ['1', '2', '4'] } } } },
    },
    updateUI({ displayedTripId: '3' }),
  ]);
  expect(selectWaypointsForDisplayedTrip(state).map(({ id }) => id)).toEqual(['2', '1', '4']);
  expect(selectShouldDisableWaypointRemoval(state)).toBe(true);
  expect(selectIsDisplayedTripCurrentUsers(state)).toBe(true);

  const other = after([withModels({ id: '8', type: 'campgrounds' })], state);
  expect(selectWaypointsForDisplayedTrip(other)).toBe(selectWaypointsForDisplayedTrip(state));

  const none = after([updateUI({ displayedTripId: null })], state);
  expect(selectDisplayedTrip(none)).toBeUndefined();
  expect(selectWaypointsForDisplayedTrip(none)).toEqual([]);
});
