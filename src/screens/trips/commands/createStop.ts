import { deleteWaypoint, postWaypoint } from '@/actions/write';
import { QuarvelError } from '@/api/errors';
import type { Waypoint } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import { isSavedStop, type TripPlace } from '../types';
import { getStopOrders } from './getStopOrders';
import type { AddUndo } from './undo';

/** Without `addUndo` the stop goes when its trip does. */
export const createStop =
  (place: TripPlace, tripId: string, order: number, addUndo?: AddUndo): AppThunk<Promise<Waypoint>> =>
  async (dispatch) => {
    const stop = await dispatch(postWaypoint(place, { id: tripId }, order));
    if (!stop) throw new QuarvelError(TRIP_SAVE_ERROR);
    addUndo?.(deleteWaypoint(stop.id));
    return stop;
  };

interface NewStops {
  places: TripPlace[];
  tripId: string;
  destinationOrder?: number;
  addUndo?: AddUndo;
}

/** Adds the new ones among the stops on the way, all at the same time. Gives all stops as they are saved. */
export const createStops =
  ({ places, tripId, destinationOrder, addUndo }: NewStops): AppThunk<Promise<Waypoint[]>> =>
  async (dispatch) => {
    const orders = getStopOrders(places, destinationOrder);
    const create = async (place: TripPlace, index: number) =>
      isSavedStop(place) ? place : dispatch(createStop(place, tripId, orders[index], addUndo));
    // A stop whose answer comes after another's failure has to be taken back as well.
    const results = await Promise.allSettled(places.map(create));
    return results.map((result) => {
      if (result.status === 'rejected') throw result.reason;
      return result.value;
    });
  };
