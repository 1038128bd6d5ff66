import type { Database } from '../database';
import { encodePolyline, type Point } from '../geo';
import { findRoute, type Route } from '../routing/findRoute';
import type { Trip, Waypoint } from '../types';
import { pointOf, stopsOf } from './stops';

const DOLLARS_PER_GALLON = 3.6;

export interface Leg extends Route {
  from: Waypoint;
  to: Waypoint;
}

/** By their ends: most changes of a trip leave most of its legs as they were. */
const routes = new Map<string, Route | undefined>();
const MAX_ROUTES = 5000;

function getRoute(from: Point, to: Point, avoidHighways: boolean): Route | undefined {
  const key = [from, to, avoidHighways].join();
  if (!routes.has(key)) {
    if (routes.size >= MAX_ROUTES) routes.clear();
    routes.set(key, findRoute(from, to, { avoidHighways }));
  }
  return routes.get(key);
}

const legsByTrip = new WeakMap<Trip, Leg[]>();

/** To be called when the trip, its stops or its vehicle have changed. Many stops may change before somebody looks. */
export const forgetRoute = (trip: Trip | undefined): void => {
  if (trip) legsByTrip.delete(trip);
};

/** The ways between the stops; none when a stop can't be reached by road. */
export function getLegs(db: Database, trip: Trip): Leg[] {
  const known = legsByTrip.get(trip);
  if (known) return known;
  const stops = stopsOf(db, trip.id);
  const avoidHighways = String(trip.constraints ?? '').includes('avoidHighways');
  const ends = trip.roundTrip && stops.length > 1 ? [...stops, stops[0] as Waypoint] : stops;
  const legs = ends.slice(1).flatMap((to, index) => {
    const from = ends[index] as Waypoint;
    const route = getRoute(pointOf(from), pointOf(to), avoidHighways);
    return route ? [{ ...route, from, to }] : [];
  });
  const complete = legs.length === ends.length - 1 ? legs : [];
  legsByTrip.set(trip, complete);
  return complete;
}

/** The trip with its route, legs and totals as they are now. */
export function withRoute(db: Database, trip: Trip): Trip {
  const legs = getLegs(db, trip);
  const hasStops = stopsOf(db, trip.id).length > 1;
  const miles = legs.reduce((sum, leg) => sum + leg.miles, 0);
  const mpg = Number(db.other('vehicles').get(trip.vehicleId ?? '')?.mpg) || 22;
  return Object.assign(trip, {
    segments: legs.map((leg) => ({
      from: leg.from.id,
      to: leg.to.id,
      distance: Math.round(leg.miles * 10) / 10,
      driveTime: leg.minutes,
    })),
    distance: Math.round(miles * 10) / 10,
    driveTime: legs.reduce((sum, leg) => sum + leg.minutes, 0),
    estimatedFuelCost: Math.round((miles / mpg) * DOLLARS_PER_GALLON * 100) / 100,
    routingStatus: legs.length > 0 ? 'OK' : hasStops ? 'FAILED' : 'PENDING',
    route: legs.length > 0 ? encodePolyline(legs.flatMap(({ line }) => line)) : null,
  });
}
