import type { LngLat } from '@/map/geo/types';

export interface PinPosition {
  position: LngLat;
  zoomLevel: number;
}

/** From here on a map is near enough to place something on it. */
export const PRECISE_ZOOM = 12;

export const isTooFarOut = (zoomLevel: number | undefined) =>
  zoomLevel !== undefined && zoomLevel < PRECISE_ZOOM;

/** About a millimetre, far less than a finger can move a map by. */
const NOT_MOVED_DEGREES = 1e-8;

/** A map may give back the point that it stands on with other last digits. */
export function keepIfUnmoved(position: LngLat, known?: LngLat): LngLat {
  const isUnmoved = known?.every((degrees, axis) => Math.abs(degrees - position[axis]) < NOT_MOVED_DEGREES);
  return known && isUnmoved ? known : position;
}
