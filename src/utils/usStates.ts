import extents from './usStateExtents.json';
import { usStateNames } from './usStateNames';

type LngLat = [longitude: number, latitude: number];

export interface USState {
  /** The postal code. */
  id: string;
  name: string;
  abbr: string;
  /** [north-east, south-west] */
  boundingBox: [LngLat, LngLat];
  geometry: { type: 'Point'; coordinates: LngLat };
  stateFaceKey: string;
  type: 'state';
}

/** The states and territories. */
export const states: USState[] = usStateNames.map((state) => {
  const [east, north, west, south, ...middle] = extents[state.id as keyof typeof extents];
  return {
    ...state,
    boundingBox: [
      [east, north],
      [west, south],
    ],
    geometry: { type: 'Point', coordinates: middle as LngLat },
    type: 'state',
  };
});

export const statesById: Record<string, USState | undefined> = Object.fromEntries(
  states.map((state) => [state.id, state]),
);

export const stateIdsByName: Record<string, string | undefined> = Object.fromEntries(
  states.map(({ id, name }) => [name, id]),
);

/** Where neighbours' boxes overlap, the later state in the table has the point. */
export function stateForCoordinates({
  latitude,
  longitude,
}: {
  latitude?: number | null;
  longitude?: number | null;
}): USState | undefined {
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return states.findLast(({ boundingBox: [[east, north], [west, south]] }) => {
    return west <= longitude && longitude <= east && south <= latitude && latitude <= north;
  });
}
