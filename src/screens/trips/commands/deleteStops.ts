import { deleteWaypoint } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import { getTripStops } from '../state/displayedTrip';

/** Removes stops of a trip, which keeps two in any case. Throws when another one is still there. */
export const deleteStops =
  (tripId: string, ids: string[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const remove = async (id: string) => dispatch(deleteWaypoint(id));
    // The last one goes alone: whether the trip can spare it is known when the others are gone.
    const results = await Promise.allSettled(ids.slice(0, -1).map(remove));
    results.push(...(await Promise.allSettled(ids.slice(-1).map(remove))));
    for (const result of results) if (result.status === 'rejected') throw result.reason;
    const stops = getTripStops(getState(), tripId);
    if (stops.length > 2 && stops.some(({ id }) => ids.includes(id))) throw new QuarvelError(TRIP_SAVE_ERROR);
  };
