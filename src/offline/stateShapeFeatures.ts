import polyline from '@mapbox/polyline';
import type { FeatureCollection, MultiPolygon, Polygon, Position } from 'geojson';
import stateShapes from './stateShapes.json';

const decode = (ring: string): Position[] =>
  polyline.decode(ring, 3).map(([latitude, longitude]) => [longitude, latitude]);

/** The outlines of the US states and territories. Large: import it where it is needed, in a chunk of its own. */
export const stateShapeFeatures: FeatureCollection<Polygon | MultiPolygon, { name: string; id: string }> = {
  type: 'FeatureCollection',
  features: stateShapes.map(({ id, name, polygons }, index) => {
    const [only, ...others] = polygons.map((rings) => rings.map(decode));
    return {
      type: 'Feature',
      id: index + 1,
      properties: { name, id },
      geometry: others.length
        ? { type: 'MultiPolygon', coordinates: [only, ...others] }
        : { type: 'Polygon', coordinates: only },
    };
  }),
};
