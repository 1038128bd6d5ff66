import type { LngLat } from '../view/mapSlice';

export type { LngLat };

/** [north-east, south-west], as the map reports what it shows. */
export type Bounds = [LngLat, LngLat];

/** A list of corners whose last repeats the first. */
export type Ring = LngLat[];

/** Autocomplete results name their point `lat` and `lon`, some of them as text. */
export interface GeoPoint {
  lat?: number | string;
  lon?: number | string;
  latitude?: number | string;
  longitude?: number | string;
}
