import { patchWaypointOrders } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { TripStop } from '../types';
import { getMoves, reorderTrip } from './reorderTrip';
import { undoable } from './undo';

/** Puts the stops into a new sequence, or leaves them in the old one and throws. */
export const organizeStops = (stops: TripStop[]): AppThunk<Promise<void>> =>
  undoable((addUndo) => async (dispatch, getState) => {
    const moves = getMoves(getState(), stops);
    addUndo(patchWaypointOrders(moves.map(({ former, ...move }) => ({ ...move, order: former }))));
    if (!(await dispatch(reorderTrip(stops)))) throw new QuarvelError(TRIP_SAVE_ERROR);
  });
