/*
 * Looks up the stop that matches a campground and deletes it by its own id, as one change passed
 * to commitChange.
 */
import { deleteWaypoint, type PlaceRecord } from '@/actions/write';
import { findCampgroundStop } from '../helpers/findCampgroundStop';
import { getTripStops } from '../state/displayedTrip';
import { useCommitChange } from './useCommitChange';
import { REMOVAL_FAILED } from './useDeleteWaypoint';

/** Removes the stop at a campground, whichever of the campground's records is given. */
export function useDeleteWaypointBySubject() {
  const commit = useCommitChange();
  return (campground: PlaceRecord) =>
    commit(
      (tripId) => async (dispatch, getState) => {
        // The stops are read when the change runs, not when it is asked for. Without a match
        // nothing is deleted.
        const stop = findCampgroundStop(getTripStops(getState(), tripId), campground);
        if (stop) await dispatch(deleteWaypoint(stop.id));
      },
      REMOVAL_FAILED,
    );
}
