import type { MultiPolygon } from 'geojson';
import { convertMapBoxCoordsToRegion } from '../geo/bounds';
import { isPointInsidePolygon, regionUnion } from '../geo/geometry';
import type { Bounds, Ring } from '../geo/types';

const isInside = (ring: Ring, other: Ring) =>
  ring !== other && ring.every((corner) => isPointInsidePolygon(corner, other));

/** Joins boxes into outlines. One that lies inside another is a hole of it. */
export function areaShape(boxes: Bounds[]): MultiPolygon | undefined {
  const rings = regionUnion(boxes.map(convertMapBoxCoordsToRegion));
  if (!rings?.length) return undefined;
  const depthOf = (ring: Ring) => rings.filter((other) => isInside(ring, other)).length;
  const outlines = rings.map((ring) => ({ ring, depth: depthOf(ring) }));
  return {
    type: 'MultiPolygon',
    coordinates: outlines
      .filter(({ depth }) => depth % 2 === 0)
      .map(({ ring, depth }) => [
        ring,
        ...outlines
          .filter((other) => other.depth === depth + 1 && isInside(other.ring, ring))
          .map((hole) => hole.ring),
      ]),
  };
}
