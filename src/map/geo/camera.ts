import type { Feature, Point } from 'geojson';
import type { CameraState } from '@/platform/map';
import { distance } from './geometry';
import type { Bounds, LngLat } from './types';

/** The camera after a move. */
export type RegionFeature = Feature<
  Point,
  {
    zoomLevel: number;
    heading: number;
    pitch: number;
    animated: boolean;
    isUserInteraction: boolean;
    visibleBounds: Bounds;
  }
>;

export const mapStateToRegionFeature = ({ properties, gestures }: CameraState): RegionFeature => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: properties.center },
  properties: {
    zoomLevel: properties.zoom,
    heading: properties.heading,
    pitch: properties.pitch,
    animated: false,
    isUserInteraction: gestures.isGestureActive,
    visibleBounds: [properties.bounds.ne, properties.bounds.sw],
  },
});

/** Ten times as far takes a second longer; so near that the formula gives no time, the camera jumps. */
export function getCameraAnimationDuration(from?: LngLat, to?: LngLat): number {
  if (!from || !to) return 1000;
  return Math.max(0, 1000 * Math.log10(distance(from, to, { units: 'miles' }) / 2));
}
