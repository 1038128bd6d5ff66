import { QuarvelError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { TripStop } from '../types';
import { getMoves, reorderTrip } from './reorderTrip';
import { undoable } from './undo';

/** Puts the stops into a new sequence, or leaves them in the old one and throws. */
export const organizeStops = (stops: TripStop[]): AppThunk<Promise<void>> =>
  undoable((addUndo) => async (dispatch, getState) => {
    for (const { id, former } of getMoves(getState(), stops))
      addUndo({ restore: { type: 'waypoints', id, order: former } });
    if (!(await dispatch(reorderTrip(stops)))) throw new QuarvelError(TRIP_SAVE_ERROR);
  });
