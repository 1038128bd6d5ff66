import { postWaypoint } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import type { TripPlace, TripStop } from '../types';
import { deleteStops } from './deleteStops';

/** Gives a command that may run again: a place that was added once is not added twice. */
export function replaceStop(place: TripPlace, marked?: TripStop | null) {
  let isAdded = false;
  return (tripId: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      // The new stop first: a failure must not cost the old one, and a trip of two could not lose it.
      if (!isAdded) {
        const stop = await dispatch(postWaypoint(place, { id: tripId }, marked?.order));
        if (!stop) throw new QuarvelError('unable to replace waypoint');
        isAdded = true;
      }
      if (marked) await dispatch(deleteStops(tripId, [marked.id]));
    };
}
