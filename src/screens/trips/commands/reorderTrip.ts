import sortBy from 'lodash/sortBy';
import { patchWaypointOrders } from '@/actions/write';
import { selectWaypoints } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import type { TripStop } from '../types';

/**
 * Gives the stops the orders that they hold among them, in the new sequence. Never fails, but tells whether every
 * stop was moved; the same call again moves the rest.
 */
export const reorderTrip =
  (stops: TripStop[]): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const stored = selectWaypoints(getState());
    const orders = sortBy(stops.map(({ order }) => order));
    const moves = stops.flatMap(({ id }, index) => {
      const order = orders[index];
      const isMoved = stored?.[id] && typeof order === 'number' && stored[id].order !== order;
      return isMoved ? [{ id, order, index }] : [];
    });
    return dispatch(patchWaypointOrders(moves));
  };
