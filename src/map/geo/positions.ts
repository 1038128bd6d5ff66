import type { Point } from 'geojson';
import { isDictionary } from '@/utils/guards';

interface Coordinates {
  latitude?: number | null;
  longitude?: number | null;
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

interface Place {
  latitude?: unknown;
  longitude?: unknown;
  coordinates?: { coordinates?: unknown[] } | null;
}

/**
 * Where a place lies. A move that waits to be sent has changed latitude and longitude, and not yet the point that the
 * server makes of them.
 */
export function getPoint({ latitude, longitude, coordinates }: Place = {}): Point | undefined {
  for (const position of [[longitude, latitude], coordinates?.coordinates ?? []]) {
    const numbers = position.map((degrees) => (degrees == null ? Number.NaN : Number(degrees)));
    if (numbers.length > 1 && numbers.every(Number.isFinite)) return { type: 'Point', coordinates: numbers };
  }
}
