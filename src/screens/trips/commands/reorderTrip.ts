import sortBy from 'lodash/sortBy';
import { patchWaypointOrders } from '@/actions/write';
import { selectWaypoints } from '@/store/models/selectors';
import type { AppThunk, RootState } from '@/store/types';
import type { TripStop } from '../types';

/** The stops that get another one of the orders that the given rows hold among them. Stops that are gone are left out. */
export function getMoves(state: RootState, stops: TripStop[]) {
  const stored = selectWaypoints(state);
  const orders = sortBy(stops.map(({ order }) => order));
  return stops.flatMap(({ id }, index) => {
    const [order, former] = [orders[index], stored?.[id]?.order];
    const isMoved = typeof order === 'number' && typeof former === 'number' && order !== former;
    return isMoved ? [{ id, order, former, index }] : [];
  });
}

/** Puts the stops into a new sequence. Never fails, but tells whether every stop was moved. */
export const reorderTrip =
  (stops: TripStop[]): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(patchWaypointOrders(getMoves(getState(), stops)));
