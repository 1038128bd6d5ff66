import type { Database } from './database';
import { encodePolyline, milesBetween, type Point } from './geo';
import type { Place, Trip, Waypoint } from './types';

export const DESTINATION_ORDER = 100_000_000;
const DOLLARS_PER_GALLON = 3.6;

const pointOf = ({ longitude, latitude }: Pick<Waypoint, 'longitude' | 'latitude'>): Point => [
  longitude,
  latitude,
];

export const stopsOf = (db: Database, tripId: string): Waypoint[] =>
  db.waypoints.where((stop) => stop.tripId === tripId).sort((a, b) => a.order - b.order);

/** A road between two stops: it bends a little, always the same way. */
function road(from: Point, to: Point): Point[] {
  const steps = Math.max(2, Math.ceil(milesBetween(from, to) / 12));
  return Array.from({ length: steps }, (_, step) => {
    const t = step / steps;
    const bend = Math.sin(t * Math.PI * 3) * Math.sin(t * Math.PI) * 0.08;
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    return [from[0] + dx * t - dy * bend, from[1] + dy * t + dx * bend];
  });
}

/** Computes route, legs and totals after a change of the stops. */
export function routeTrip(db: Database, trip: Trip): void {
  const stops = stopsOf(db, trip.id);
  const way = trip.roundTrip && stops[0] ? [...stops, stops[0]] : stops;
  const legs = way.slice(1).map((to, index) => ({ from: way[index] as Waypoint, to }));
  trip.segments = legs.map(({ from, to }) => {
    const distance = Math.round(milesBetween(pointOf(from), pointOf(to)) * 1.18 * 10) / 10;
    return { from: from.id, to: to.id, distance, driveTime: Math.round((distance / 52) * 60) };
  });
  const sum = (key: 'distance' | 'driveTime') => trip.segments.reduce((total, leg) => total + leg[key], 0);
  trip.distance = Math.round(sum('distance'));
  trip.driveTime = sum('driveTime');
  const mpg = Number(db.other('vehicles').get(trip.vehicleId ?? '')?.mpg) || 22;
  trip.estimatedFuelCost = Math.round((trip.distance / mpg) * DOLLARS_PER_GALLON * 100) / 100;
  const last = way.at(-1);
  trip.routingStatus = legs.length > 0 ? 'OK' : 'PENDING';
  trip.route =
    legs.length > 0 && last
      ? encodePolyline([...legs.flatMap(({ from, to }) => road(pointOf(from), pointOf(to))), pointOf(last)])
      : null;
}

/** Where a stop without an order goes: behind the others, before the destination. */
export function nextOrder(db: Database, tripId: string): number {
  const orders = stopsOf(db, tripId).map((stop) => stop.order);
  return Math.max(0, ...orders.filter((order) => order < DESTINATION_ORDER)) + 99;
}

/** Replaces the unlocked campground stops by good ones along the way. Returns how many it found. */
export function recommendStops(db: Database, trip: Trip & { targetDistanceMiles?: number }): number {
  const isReplaceable = (stop: Waypoint) =>
    stop.waypointType === 'campground' && !stop.locked && stop.order > 0;
  const fixed = stopsOf(db, trip.id).filter(
    (stop) => !isReplaceable(stop) || stop.order >= DESTINATION_ORDER,
  );
  const [start, end] = [fixed[0], fixed.at(-1)];
  if (!start || !end) return 0;
  const length = milesBetween(pointOf(start), pointOf(end));
  const count = Math.min(8, Math.max(1, Math.floor(length / (trip.targetDistanceMiles || 200))));
  const chosen = new Map<string, Place>();
  for (let index = 1; index <= count; index += 1) {
    const t = index / (count + 1);
    const near: Point = [
      start.longitude + (end.longitude - start.longitude) * t,
      start.latitude + (end.latitude - start.latitude) * t,
    ];
    const [best] = db.places
      .where((place) => place.type === 'campgrounds' && !chosen.has(place.id))
      .map((place) => ({
        place,
        miles: milesBetween(near, [place.longitude, place.latitude]) - place.rating * 5,
      }))
      .sort((a, b) => a.miles - b.miles);
    if (best) chosen.set(best.place.id, best.place);
  }
  db.waypoints.deleteWhere((stop) => stop.tripId === trip.id && !fixed.includes(stop));
  for (const place of chosen.values()) addStop(db, trip.id, place);
  routeTrip(db, trip);
  return chosen.size;
}

export function addStop(db: Database, tripId: string, place: Place): Waypoint {
  return db.waypoints.put({
    id: db.nextId(),
    type: 'waypoints',
    tripId,
    order: nextOrder(db, tripId),
    name: place.name,
    latitude: place.latitude,
    longitude: place.longitude,
    waypointType: 'campground',
    subjectType: 'campground',
    subjectId: place.id,
    note: null,
    locked: false,
  });
}
