import { postWaypoint, removeWaypoint } from '@/actions/write';
import type { Waypoint } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { generateClientId } from '@/utils/clientIds';
import { isSavedStop, type TripPlace } from '../types';
import { create } from './create';
import { getStopOrders } from './getStopOrders';
import type { AddUndo } from './undo';

/** Adds a place to a trip, or throws. Without an order the server finds where it fits. */
export const createStop = (
  place: TripPlace,
  tripId: string,
  order: number | null | undefined,
  addUndo?: AddUndo,
): AppThunk<Promise<Waypoint>> => {
  const post = postWaypoint(place, { id: tripId }, order, generateClientId());
  return create({ post, remove: removeWaypoint, addUndo });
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
