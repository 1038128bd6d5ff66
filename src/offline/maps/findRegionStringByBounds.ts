import type { Position } from 'geojson';
import { isPointInsidePolygon } from '@/map/geo/geometry';
import type { Bounds, LngLat, Ring } from '@/map/geo/types';
import { stateShapeFeatures } from '../stateShapeFeatures';

const STEPS = 5;
const steps = Array.from({ length: STEPS }, (_, step) => step / STEPS);

const states = stateShapeFeatures.features.map(({ properties, geometry }) => ({
  name: properties.name,
  rings:
    geometry.type === 'Polygon'
      ? geometry.coordinates
      : geometry.coordinates.map(([outer]: Position[][]) => outer),
}));

/** Names an area after the states it covers. */
export function findRegionStringByBounds([[east, north], [west, south]]: Bounds): string {
  const points = steps.flatMap((x) =>
    steps.map((y): LngLat => [east + (west - east) * x, north + (south - north) * y]),
  );
  const names = states
    .filter(({ rings }) => rings.some((ring) => points.some((at) => isPointInsidePolygon(at, ring as Ring))))
    .map(({ name }) => name)
    .sort();
  if (!names.length) return 'Unnamed';
  return [...names.slice(0, -2), names.slice(-2).join(' and ')].join(', ');
}
