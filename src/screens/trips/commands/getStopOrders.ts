import { isSavedStop, type TripPlace } from '../types';

const STEP = 99;
const NEW_STEP = 100;

/** A whole number between two orders that leaves room for the other new stops of the gap. */
function getOrderBetween(before: number, after: number, newStops: number): number {
  const next = before + STEP;
  if (next + newStops <= after) return next;
  return before + Math.max(1, Math.floor((after - before) / (newStops + 1)));
}

/**
 * The orders that keep all stops of a trip, from its start on, in the sequence of the list. Saved stops keep theirs as
 * long as there is room for the new ones between them.
 */
export function getStopOrders(places: TripPlace[]): number[] {
  const saved = places.map((place) => (isSavedStop(place) ? (place.order ?? undefined) : undefined));
  const orders: number[] = [];
  saved.forEach((order, index) => {
    if (order !== undefined) {
      orders.push(order);
      return;
    }
    const before = orders[index - 1] ?? -1;
    const nextSaved = saved.findIndex((next, position) => position > index && next !== undefined);
    const newStops = (nextSaved < 0 ? places.length : nextSaved) - index;
    const after = saved[nextSaved] ?? Number.POSITIVE_INFINITY;
    const usual = saved[index - 1] ? before + STEP : index;
    const isInPlace = usual > before && usual + newStops <= after;
    orders.push(isInPlace ? usual : getOrderBetween(before, after, newStops));
  });
  if (orders.every((order, index) => index === 0 || order > orders[index - 1])) return orders;
  // The destination stays far behind the others.
  return orders.map((order, index) =>
    index === orders.length - 1 ? Math.max(order, index * NEW_STEP) : index * NEW_STEP,
  );
}
