import { patchWaypointOrders } from '@/actions/write';
import type { AppThunk, RootState } from '@/store/types';
import { getTripStops } from '../state/displayedTrip';
import type { TripStop } from '../types';
import { getStopOrders } from './getStopOrders';

/**
 * The stops that get another order when the given ones stand in a new sequence. The others, such as fuel stops, keep
 * their places between them. Stops that are gone are left out.
 */
export function getMoves(state: RootState, rows: TripStop[]) {
  const stops = getTripStops(state, String(rows[0]?.tripId));
  const byId = new Map(stops.map((stop) => [stop.id, stop]));
  const moved = rows.flatMap(({ id }) => byId.get(id) ?? []);
  const movedIds = new Set(moved.map(({ id }) => id));
  // Stops may share an order, and changing places would then change nothing.
  const orders = getStopOrders(stops);
  return stops.flatMap((stop, index) => {
    const { id, order: former } = movedIds.has(stop.id) ? (moved.shift() ?? stop) : stop;
    const order = orders[index];
    return order === former ? [] : [{ id, order, former, index }];
  });
}

/** Puts the stops into a new sequence. Never fails, but tells whether every stop was moved. */
export const reorderTrip =
  (stops: TripStop[]): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(patchWaypointOrders(getMoves(getState(), stops)));
