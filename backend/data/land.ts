import { readFileSync } from 'node:fs';
import type { MultiPolygon, Polygon } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { insideRing, type Point } from '../geo';
import { regionNames } from './regions';

/** A quarter of the corners is exact enough for where a place may lie, and four times as fast. */
const thinOut = (ring: Point[]) =>
  ring.length < 40 ? ring : ring.filter((_, index) => index % 4 === 0 || index === ring.length - 1);

/** Outer rings of each state by its name, without the water around it. */
function loadStates(): Map<string, Point[][]> {
  const file = readFileSync(require.resolve('us-atlas/states-10m.json'), 'utf8');
  const topology = JSON.parse(file) as Topology<{ states: GeometryCollection<{ name: string }> }>;
  const { features } = feature(topology, topology.objects.states);
  return new Map(
    features.map(({ geometry, properties }) => {
      const { type, coordinates } = geometry as Polygon | MultiPolygon;
      const polygons = type === 'Polygon' ? [coordinates] : coordinates;
      return [properties.name, polygons.map((rings) => thinOut(rings[0] as Point[]))];
    }),
  );
}

let states: Map<string, Point[][]> | undefined;

export function isOnLand(point: Point, region: string): boolean {
  states ??= loadStates();
  return (states.get(regionNames[region] ?? '') ?? []).some((ring) => insideRing(point, ring));
}
