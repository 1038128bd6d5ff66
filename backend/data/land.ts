import { readFileSync } from 'node:fs';
import { bbox } from '@turf/bbox';
import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon';
import type { MultiPolygon, Polygon, Position } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Point } from '../geo';
import { regionNames } from './regions';

/** A quarter of the corners is exact enough for where a place may lie, and four times as fast. */
const thinOut = (ring: Position[]) =>
  ring.length < 40 ? ring : ring.filter((_, index) => index % 4 === 0 || index === ring.length - 1);

/** With its bounds a polygon is left out quickly. */
function toPolygon(ring: Position[]): Polygon {
  const polygon: Polygon = { type: 'Polygon', coordinates: [thinOut(ring)] };
  return { ...polygon, bbox: bbox(polygon) };
}

/** The outlines of each state by its name, without the water around it. */
function loadStates(): Map<string, Polygon[]> {
  const file = readFileSync(require.resolve('us-atlas/states-10m.json'), 'utf8');
  const topology = JSON.parse(file) as Topology<{ states: GeometryCollection<{ name: string }> }>;
  const { features } = feature(topology, topology.objects.states);
  return new Map(
    features.map(({ geometry, properties }) => {
      const { type, coordinates } = geometry as Polygon | MultiPolygon;
      const polygons = type === 'Polygon' ? [coordinates] : coordinates;
      return [properties.name, polygons.map(([outline = []]) => toPolygon(outline))];
    }),
  );
}

let states: Map<string, Polygon[]> | undefined;

export function isOnLand(point: Point, region: string): boolean {
  states ??= loadStates();
  return (states.get(regionNames[region] ?? '') ?? []).some((area) => booleanPointInPolygon(point, area));
}
