import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import type { Polygon } from 'geojson';
import { regionNames } from '../data/regions';
import { stateAreas } from './land';

/** The state of a point as the map provider's search describes it, or nothing. */
export function findRegion(point: number[]) {
  const area = stateAreas.features.find(({ geometry }) => booleanPointInPolygon(point, geometry as Polygon));
  const name = area?.properties.name;
  const code = Object.keys(regionNames).find((id) => regionNames[id] === name);
  if (!name || !code) return [];
  return [{ type: 'Feature', place_type: ['region'], text: name, properties: { short_code: `US-${code}` } }];
}
