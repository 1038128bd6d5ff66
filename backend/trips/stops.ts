import type { Database } from '../database';
import { milesBetween, type Point } from '../geo';
import type { Place, Trip, Waypoint } from '../types';

export const DESTINATION_ORDER = 100_000_000;
const STEP = 100;

export const pointOf = ({ longitude, latitude }: Pick<Waypoint, 'longitude' | 'latitude'>): Point => [
  Number(longitude),
  Number(latitude),
];

export const stopsOf = (db: Database, tripId: string): Waypoint[] =>
  db.waypoints.where((stop) => stop.tripId === tripId).sort((a, b) => a.order - b.order);

/** Gives the stops the orders of their sequence. Start and destination keep theirs. */
export function renumber(stops: Waypoint[]): void {
  const first = stops[0]?.order ?? 0;
  stops.forEach((stop, index) => {
    if (index > 0 && stop.order < DESTINATION_ORDER) stop.order = first + index * STEP;
  });
}

/** Where a stop without an order goes: to where it costs the least way, between start and destination. */
export function findOrder(db: Database, trip: Trip, place: Pick<Waypoint, 'longitude' | 'latitude'>): number {
  const stops = stopsOf(db, trip.id);
  const at = pointOf(place);
  const detours = stops.flatMap((stop, index) => {
    const next = stops[index + 1] ?? (trip.roundTrip ? stops[0] : undefined);
    if (!next) return [];
    const [from, to] = [pointOf(stop), pointOf(next)];
    return [{ index, miles: milesBetween(from, at) + milesBetween(at, to) - milesBetween(from, to) }];
  });
  const best = detours.sort((a, b) => a.miles - b.miles)[0];
  if (!best) return (stops.at(-1)?.order ?? -STEP) + STEP;
  const getMiddle = () => {
    const before = stops[best.index]?.order ?? 0;
    const after = Math.min(stops[best.index + 1]?.order ?? Number.POSITIVE_INFINITY, before + 2 * STEP);
    return { before, middle: Math.floor((before + after) / 2) };
  };
  const { before, middle } = getMiddle();
  if (middle > before) return middle;
  renumber(stops);
  return getMiddle().middle;
}

export const createStop = (
  db: Database,
  tripId: string,
  order: number,
  place: Pick<Waypoint, 'name' | 'latitude' | 'longitude'> & Partial<Waypoint>,
): Waypoint =>
  db.waypoints.put({
    waypointType: 'campground',
    subjectType: 'campground',
    subjectId: null,
    note: null,
    locked: false,
    ...place,
    id: db.nextId(),
    type: 'waypoints',
    tripId,
    order,
  });

export const createCampgroundStop = (
  db: Database,
  tripId: string,
  order: number,
  { id, name, latitude, longitude }: Place,
) => createStop(db, tripId, order, { name, latitude, longitude, subjectId: id });
