import { decode } from '@mapbox/polyline';
import type { LngLat } from '@/map/geo/types';

/** An encoded route as [longitude, latitude] pairs. A 0 stands for a coordinate that is missing. */
export const decodeRoute = (route?: string | null): LngLat[] =>
  decode(route ?? '').flatMap(([latitude, longitude]): LngLat[] =>
    latitude && longitude ? [[longitude, latitude]] : [],
  );
