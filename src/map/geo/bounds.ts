import type { Bounds, GeoPoint, LngLat, Ring } from './types';

/** A whole number, so that boxes equal those of the web site. */
export const METERS_PER_MILE = 1609;
const METERS_PER_DEGREE = 111_195;

const US_BOUNDS: Bounds = [
  [-66.96466, 71.3577635769],
  [-171.791110603, 18.91619],
];

const toNumber = (value?: number | string, other?: number | string) => {
  const number = Number(value) || Number(other ?? value);
  if (Number.isNaN(number)) throw new TypeError('A coordinate is no number');
  return number;
};

function getBox(points: GeoPoint[], radiusMiles: number): Bounds {
  const latitudes = points.map(({ lat, latitude }) => toNumber(lat, latitude));
  const longitudes = points.map(({ lon, longitude }) => toNumber(lon, longitude));
  const margin = (radiusMiles * METERS_PER_MILE) / METERS_PER_DEGREE;
  const north = Math.max(...latitudes) + margin;
  const south = Math.min(...latitudes) - margin;
  // Degrees of longitude are shortest where the box is farthest from the equator.
  const farthest = Math.min(Math.max(Math.abs(north), Math.abs(south)), 89);
  const sideMargin = margin / Math.cos((farthest * Math.PI) / 180);
  return [
    [Math.max(...longitudes) + sideMargin, north],
    [Math.min(...longitudes) - sideMargin, south],
  ];
}

/** The box around the points, widened on every side; without points, two empty corners. */
export function getBoundingBox(points: GeoPoint | GeoPoint[], radiusMiles = 0): Bounds {
  try {
    const list = Array.isArray(points) ? points : [points];
    return list.length ? getBox(list, radiusMiles) : ([[], []] as unknown as Bounds);
  } catch {
    return US_BOUNDS;
  }
}

/** What the search takes as its bbox filter; empty unless all four numbers are there. */
export function convertBboxToFilter(bounds?: Bounds): string {
  if (bounds?.length !== 2) return '';
  const [[east, north], [west, south]] = bounds;
  const sides = [west, south, east, north];
  return sides.every(Boolean) ? sides.join(',') : '';
}

export const getBboxFilterFromCoords = (points: GeoPoint | GeoPoint[], radiusMiles?: number) =>
  convertBboxToFilter(getBoundingBox(points, radiusMiles));

export const polylineBounds = (lines: { coordinates?: LngLat[] }[]) =>
  getBoundingBox(
    lines.flatMap(({ coordinates = [] }) =>
      coordinates.map(([longitude, latitude]) => ({ longitude, latitude })),
    ),
  );

/** Grows the bounds on every side by a fraction of their size; negative fractions shrink them. */
export function addPaddingToGeoBounds(
  [[east, north], [west, south]]: Bounds,
  { horizontal = 0, vertical = 0 }: { horizontal?: number; vertical?: number } = {
    horizontal: 0.1,
    vertical: 0.1,
  },
): Bounds {
  const x = (east - west) * horizontal;
  const y = (north - south) * vertical;
  return [
    [east + x, north + y],
    [west - x, south - y],
  ];
}

export function isBboxInsideBbox(inner: Bounds, outer?: Bounds): boolean {
  if (!outer) return false;
  const [[east, north], [west, south]] = inner;
  const [[outerEast, outerNorth], [outerWest, outerSouth]] = outer;
  return outerEast >= east && outerNorth >= north && outerWest <= west && outerSouth <= south;
}

export function compareVisibleBounds(a?: Bounds, b?: Bounds): boolean {
  if (!a || !b) return false;
  return [0, 1].every((corner) => [0, 1].every((axis) => a[corner]?.[axis] === b[corner]?.[axis]));
}

export const convertMapBoxCoordsToRegion = ([[x1, y1], [x2, y2]]: Bounds): Ring => [
  [x1, y1],
  [x1, y2],
  [x2, y2],
  [x2, y1],
  [x1, y1],
];
