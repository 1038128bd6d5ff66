import { buildWaypointFromSource, type Changeset } from '@/actions/write';
import { QuarvelError, ResourceNotFoundError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { AddUndo } from '../state/tripUndoSlice';
import { isSavedStop, type TripPlace, type TripStop } from '../types';
import { createStop } from './createStop';
import { change } from './undoableWrites';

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
    const saveNew = async () => (await dispatch(createStop(place, tripId, order, addUndo))) as TripPlace;
    if (!stop) return saveNew();
    // A street address would else stay linked to the campground that was there.
    const changeset = {
      subjectId: null,
      subjectType: null,
      ...buildWaypointFromSource(place, { id: tripId }, order),
      id: stop.id,
    } as Changeset<'waypoints'>;
    const result = await dispatch(change(changeset, stop, addUndo));
    if (result.status === 'stored' && result.model) return result.model as TripPlace;
    // Someone has removed it. The stop that is the first or last one now must stay.
    if (result.status === 'failed' && result.error instanceof ResourceNotFoundError) return saveNew();
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };
