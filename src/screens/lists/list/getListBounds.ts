import { getBoundingBox } from '@/map/geo';
import type { Bounds } from '@/map/geo/types';
import type { ListedPlace } from '@/map/search/listedPlace';

const MARGIN_MILES = 5;

/** The area around the places, if any of them says where it is. */
export function getListBounds(places: Pick<ListedPlace, 'longitude' | 'latitude'>[]): Bounds | undefined {
  const points = places.filter(({ longitude, latitude }) => longitude && latitude);
  return points.length > 0 ? getBoundingBox(points, MARGIN_MILES) : undefined;
}
