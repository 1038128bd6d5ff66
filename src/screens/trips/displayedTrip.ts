/*
 * Derives what the trip screens read about the trip that displayedTripId names: the trip, its
 * vehicle, its sorted stops and whether it is the user's own. The selectors build on one another,
 * and those made with createSelector recompute only when an input changes.
 */
import { createSelector } from 'reselect';
import {
  selectActiveTripWaypointIds,
  selectNamed,
  selectTrips,
  selectVehicles,
  selectWaypoints,
  waypointSort,
} from '@/store/models/selectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';

export const selectDisplayedTrip = selectNamed(selectTrips, selectDisplayedTripId);

/**
 * Without the check of userId, a missing trip and a missing user would compare as undefined ===
 * undefined and count as ownership.
 */
export const selectIsDisplayedTripCurrentUsers = createSelector(
  [selectDisplayedTrip, selectCurrentUserId],
  (trip, userId) => Boolean(userId) && trip?.userId === userId,
);

export const selectVehicleForDisplayedTrip = selectNamed(
  selectVehicles,
  (state) => selectDisplayedTrip(state)?.vehicleId,
);

const selectDisplayedWaypointIds = selectNamed(selectActiveTripWaypointIds, selectDisplayedTripId);
/**
 * Ids may come before their waypoints are loaded, so waypointSort has to cope with undefined
 * entries.
 */
export const selectWaypointsForDisplayedTrip = createSelector(
  [selectWaypoints, selectDisplayedWaypointIds],
  (waypoints, ids = []) => waypointSort(ids.map((id) => waypoints?.[id])),
);

export const selectNonFuelWaypointsForDisplayedTrip = createSelector(
  [selectWaypointsForDisplayedTrip],
  (waypoints) => waypoints.filter(({ waypointType }) => waypointType !== 'fuel_station'),
);

/**
 * Fuel stops don't count: two other stops and three fuel stops still make this true.
 */
export const selectShouldDisableWaypointRemoval = createSelector(
  [selectNonFuelWaypointsForDisplayedTrip],
  (waypoints) => waypoints.length <= 2,
);
