import { deleteWaypoint, type PlaceRecord } from '@/actions/write';
import { useAppStore } from '@/store/react';
import { findCampgroundStop } from '../helpers/findCampgroundStop';
import { getTripStops } from '../state/displayedTrip';
import { useCommitChange } from './useCommitChange';
import { REMOVAL_FAILED } from './useDeleteWaypoint';

/** Removes the stop at a campground, whichever of the campground's records is given. */
export function useDeleteWaypointBySubject() {
  const { dispatch, getState } = useAppStore();
  const commit = useCommitChange();
  return (campground: PlaceRecord) =>
    commit(async (tripId) => {
      const stop = findCampgroundStop(getTripStops(getState(), tripId), campground);
      if (stop) await dispatch(deleteWaypoint(stop.id));
    }, REMOVAL_FAILED);
}
