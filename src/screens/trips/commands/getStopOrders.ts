import { isSavedStop, type TripPlace } from '../types';

const STEP = 99;

/** A whole number between two orders that leaves room for the other new stops of the gap. */
function getOrderBetween(before: number, after: number, newStops: number): number {
  const next = before + STEP;
  if (next + newStops <= after) return next;
  return before + Math.max(1, Math.floor((after - before) / (newStops + 1)));
}

/**
 * The order of each stop between start and destination. Saved stops keep theirs, new ones get one that keeps them
 * where they stand in the list.
 */
export function getStopOrders(places: TripPlace[], destinationOrder = Number.POSITIVE_INFINITY): number[] {
  const orders: number[] = [];
  places.forEach((place, index) => {
    const before = orders[index - 1] ?? 0;
    if (isSavedStop(place)) {
      orders.push(place.order ?? before);
      return;
    }
    const nextSaved = places.findIndex((other, position) => position > index && isSavedStop(other));
    const newStops = (nextSaved < 0 ? places.length : nextSaved) - index;
    const after = (places[nextSaved] as { order?: number | null } | undefined)?.order ?? destinationOrder;
    const previous = places[index - 1];
    const usual = isSavedStop(previous) && previous.order ? previous.order + STEP : index + 1;
    const isInPlace = usual > before && usual + newStops <= after;
    orders.push(isInPlace ? usual : getOrderBetween(before, after, newStops));
  });
  return orders;
}
