import { distance } from '@/map/geo/geometry';
import type { LngLat } from '@/map/geo/types';
import type { AutocompleteResult } from '@/map/search/types';

/** What the pin was sent to: an address, or without one the device's own position. */
export interface Landmark {
  position: LngLat;
  address?: AutocompleteResult;
}

const REACH_MILES = 1;

export const getAddressPosition = ({ coordinates }: AutocompleteResult): LngLat => [
  Number(coordinates?.lon),
  Number(coordinates?.lat),
];

export const isNearLandmark = (centre: LngLat, { position }: Landmark) =>
  distance(centre, position, { units: 'miles' }) < REACH_MILES;

/** What remains after the user moved the map: an address names its surroundings too. */
export const keepAfterMove = (landmark: Landmark | undefined, centre: LngLat) =>
  landmark?.address && isNearLandmark(centre, landmark) ? landmark : undefined;
