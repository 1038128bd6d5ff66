import { createSelector } from 'reselect';
import {
  selectActiveTripWaypointIds,
  selectNamed,
  selectTrips,
  selectVehicles,
  selectWaypoints,
  waypointSort,
} from '@/store/models/selectors';
import { createListSelector } from '@/store/models/selectors/stable';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import type { TripStop } from '../types';

export const selectDisplayedTrip = selectNamed(selectTrips, selectDisplayedTripId);

export const selectIsDisplayedTripCurrentUsers = createSelector(
  [selectDisplayedTrip, selectCurrentUserId],
  (trip, userId) => Boolean(userId) && trip?.userId === userId,
);

export const selectVehicleForDisplayedTrip = selectNamed(
  selectVehicles,
  (state) => selectDisplayedTrip(state)?.vehicleId,
);

const selectDisplayedWaypointIds = selectNamed(selectActiveTripWaypointIds, selectDisplayedTripId);
export const selectWaypointsForDisplayedTrip = createListSelector(
  [selectWaypoints, selectDisplayedWaypointIds],
  (waypoints, ids = []) => waypointSort(ids.map((id) => waypoints?.[id])),
);

const withoutFuel = (stops: TripStop[]) =>
  stops.filter(({ waypointType }) => waypointType !== 'fuel_station');

export const selectNonFuelWaypointsForDisplayedTrip = createListSelector(
  [selectWaypointsForDisplayedTrip],
  withoutFuel,
);

/** Whether the user may put the stops into another order. */
export const selectCanOrganizeStops = createSelector(
  [selectIsDisplayedTripCurrentUsers, selectNonFuelWaypointsForDisplayedTrip],
  (isOwner, stops) => isOwner && stops.length > 0,
);

export const selectShouldDisableWaypointRemoval = createSelector(
  [selectNonFuelWaypointsForDisplayedTrip],
  (waypoints) => waypoints.length <= 2,
);

/** The stops of any trip, for work that may end after another trip is displayed. */
export const getTripStops = (state: RootState, tripId: string): TripStop[] =>
  waypointSort(
    (selectActiveTripWaypointIds(state)?.[tripId] ?? []).map((id) => selectWaypoints(state)?.[id]),
  );

export const getNonFuelTripStops = (state: RootState, tripId: string) =>
  withoutFuel(getTripStops(state, tripId));
