import { distance } from '@/map/geo/geometry';
import { hasLocation } from '@/map/geo/positions';
import { FIELD_REPORT_MAX_DISTANCE_METERS } from './constants';

interface Point {
  latitude?: number | null;
  longitude?: number | null;
}

export function isAtCampground(campground: Point, device: Point): boolean {
  if (!hasLocation(campground) || !hasLocation(device)) return false;
  const [from, to] = [campground, device].map(
    ({ longitude, latitude }) => [longitude, latitude] as [number, number],
  );
  return distance(from, to, { units: 'meters' }) < FIELD_REPORT_MAX_DISTANCE_METERS;
}
