import { buildWaypointFromSource, patchWaypoint } from '@/actions/write';
import { QuarvelError, ResourceNotFoundError } from '@/api/errors';
import type { Waypoint } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import { isSavedStop, type TripPlace, type TripStop } from '../types';
import { createStop } from './createStop';
import { toChangeset } from './toChangeset';
import type { AddUndo } from './undo';

interface TripEnd {
  tripId: string;
  /** What was chosen: a new place, or the stop that is there. */
  place: TripPlace | null | undefined;
  stop: TripStop | undefined;
  order: number;
  addUndo: AddUndo;
}

/** Moves the first or last stop of a trip to a new place. */
export const replaceTripEnd =
  ({ tripId, place, stop, order, addUndo }: TripEnd): AppThunk<Promise<TripPlace | null | undefined>> =>
  async (dispatch) => {
    if (!place || isSavedStop(place)) return place;
    const trip = { id: tripId };
    const create = () => dispatch(createStop(place, tripId, order, addUndo)) as Promise<Waypoint & TripPlace>;
    if (!stop) return create();
    addUndo(patchWaypoint({ trip, waypointChangeset: toChangeset(stop) }));
    // A street address would else stay linked to the campground that was there.
    const waypointChangeset = {
      subjectId: null,
      subjectType: null,
      ...buildWaypointFromSource(place, trip, order),
    };
    const result = await dispatch(
      patchWaypoint({ trip, waypointChangeset: { ...waypointChangeset, type: 'waypoints', id: stop.id } })
        .run,
    );
    if (result.status === 'stored' && result.model) return result.model as Waypoint & TripPlace;
    // Someone has removed it. The stop that is the first or last one now must stay.
    if (result.status === 'failed' && result.error instanceof ResourceNotFoundError) return create();
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };
