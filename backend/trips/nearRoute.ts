import type { Database } from '../database';
import type { Point } from '../geo';
import { getLegs } from './legs';

const MILES_PER_DEGREE = 69;

/** Whether a place lies within some miles of a line. Quick rather than exact: it is asked for thousands of places. */
export function makeNearLine(line: Point[], miles: number): (place: Point) => boolean {
  const cells = new Set<string>();
  const reach = miles / MILES_PER_DEGREE;
  const size = reach / 2;
  const cellOf = (x: number, y: number) => `${Math.floor(x / size)},${Math.floor(y / size)}`;
  for (const [longitude, latitude] of line) {
    const stretch = 1 / Math.cos((latitude * Math.PI) / 180);
    for (let x = -reach; x <= reach; x += size)
      for (let y = -reach; y <= reach; y += size)
        if (Math.hypot(x, y) <= reach) cells.add(cellOf(longitude + x * stretch, latitude + y));
  }
  return ([longitude, latitude]) => cells.has(cellOf(longitude, latitude));
}

/** The same for the route of a trip, or for the part of one that begins at a stop. */
export function makeNearRoute(
  db: Database,
  { tripId, segmentFrom }: { tripId?: string | undefined; segmentFrom?: string | undefined },
  miles: number,
): (place: Point) => boolean {
  const trip = db.trips.get(tripId ?? db.waypoints.get(segmentFrom ?? '')?.tripId ?? '');
  const legs = trip ? getLegs(db, trip) : [];
  const wanted = segmentFrom ? legs.filter(({ from }) => from.id === segmentFrom) : legs;
  return makeNearLine(
    wanted.flatMap(({ line }) => line),
    miles,
  );
}
