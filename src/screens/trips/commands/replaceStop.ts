import type { AppThunk } from '@/store/types';
import type { TripPlace, TripStop } from '../types';
import { createStop } from './createStop';
import { deleteStops } from './deleteStops';
import { undoable } from './undo';

/** Gives a command that may run again: a place that was added once is not added twice. */
export function replaceStop(place: TripPlace, marked?: TripStop | null) {
  let isAdded = false;
  return (tripId: string): AppThunk<Promise<void>> =>
    async (dispatch) => {
      // The new stop first: a failure must not cost the old one, and a trip of two could not lose it.
      if (!isAdded) {
        await dispatch(undoable((addUndo) => createStop(place, tripId, marked?.order, addUndo)));
        isAdded = true;
      }
      if (marked) await dispatch(deleteStops(tripId, [marked.id]));
    };
}
