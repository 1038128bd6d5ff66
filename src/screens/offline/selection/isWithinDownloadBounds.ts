import type { Bounds } from '@/map/geo/types';

/** Degrees that the smaller side of an area may have. */
export const OFFLINE_BOUNDS_CLAMP_X = 3.2;
export const MIN_DOWNLOAD_ZOOM_LEVEL = 7;

const nowhere: Bounds = [
  [0, 0],
  [0, 0],
];

export function isWithinDownloadBounds([[east, north], [west, south]]: Bounds = nowhere, zoom?: number) {
  const isSmall = Math.min(east - west, north - south) < OFFLINE_BOUNDS_CLAMP_X;
  return isSmall && (!zoom || zoom >= MIN_DOWNLOAD_ZOOM_LEVEL);
}
