import { isDictionary } from '@/utils/guards';
import { states, type USState } from '@/utils/usStates';

interface Coordinates {
  latitude?: number | null;
  longitude?: number | null;
}

/** Where neighbours' boxes overlap, the later state in the table has the point. */
export function stateForCoordinates({ latitude, longitude }: Coordinates): USState | undefined {
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return states.findLast(({ boundingBox: [[east, north], [west, south]] }) => {
    return west <= longitude && longitude <= east && south <= latitude && latitude <= north;
  });
}

export const hasLocation = ({ latitude, longitude }: Coordinates): boolean => Boolean(latitude && longitude);

const isWholeNonZero = (value: unknown) =>
  Boolean(typeof value === 'string' ? Number.parseInt(value, 10) : value);

/** Whether a position of any shape is more than the 0, 0 that stands for none. */
export function hasValidCoords(position: unknown): boolean {
  if (Array.isArray(position))
    return Array.isArray(position[0]) ? position.flat().some(Boolean) : position.some(Boolean);
  if (!isDictionary(position)) return false;
  const { coords, latitude, longitude, lat, lon } = position;
  if (isDictionary(coords)) return Boolean(coords.latitude || coords.longitude);
  if (latitude !== undefined && longitude !== undefined) return Boolean(latitude || longitude);
  if (lat !== undefined && lon !== undefined) return isWholeNonZero(lat) || isWholeNonZero(lon);
  return false;
}
