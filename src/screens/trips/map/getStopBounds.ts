import isEqual from 'lodash/isEqual';
import { getBoundingBox } from '@/map/geo/bounds';
import type { Bounds } from '@/map/geo/types';
import type { TripStop } from '../types';

const LONE_STOP_MILES = 10;

/** The area of a trip, or nothing when it has no stops. Around a single place there is room. */
export function getStopBounds(stops: TripStop[]): Bounds | undefined {
  const points = stops.flatMap(({ latitude, longitude }) =>
    latitude && longitude ? [{ latitude, longitude }] : [],
  );
  if (!points.length) return undefined;
  const [northEast, southWest] = getBoundingBox(points);
  return isEqual(northEast, southWest) ? getBoundingBox(points[0], LONE_STOP_MILES) : [northEast, southWest];
}
