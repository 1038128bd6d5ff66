import { writeFileSync } from 'node:fs';
import polyline from '@mapbox/polyline';
import bbox from '@turf/bbox';
import type { Feature, MultiPolygon, Polygon, Position } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'us-atlas/states-10m.json';
import { usStateNames } from '../src/utils/usStateNames';

const EXTENTS = 'src/utils/usStateExtents.json';
const SHAPES = 'src/offline/stateShapes.json';

/** [east, north, west, south], then the longitude and latitude of a point near the middle. */
type Extent = [number, number, number, number, number, number];

// Alaska ends before the 180th meridian, and the others reach beyond the shores that the atlas draws.
const fixed: Record<string, Extent> = {
  AL: [
    -84.8882446289062, 35.0080299377441, -88.4731369018555, 30.1375217437744, -86.7919921875,
    32.84267363195431,
  ],
  AK: [-129.9795, 71.441, -179.1505, 51.2097, -153.193359375, 64.64270382119375],
  DC: [-76.8369, 39.1072, -77.2369, 38.7072, -77.0369, 38.9072],
  HI: [-154.8066, 22.2356, -160.2471, 18.9117, -156.357421875, 20.262197124246526],
  PR: [-65.220703, 18.515683, -67.945404, 17.88328, -66.5901, 18.2208],
  VI: [-64.5652, 18.4581, -65.0863, 17.6817, -64.7363, 17.7365],
  WY: [-104.0518, 45.006, -111.0563, 43.0003, -107.5341796875, 43.54854811091286],
  GU: [144.956712, 13.654383, 144.618068, 13.234189, 144.7937, 13.443],
  AS: [-168.1433, -11.046934, -171.089874, -14.548699, -170.1322, -14.271],
};

const round = (degrees: number) => Number(degrees.toFixed(6));

/** The centre of gravity of a ring, and the ring's size. */
function weigh(ring: Position[]) {
  let [area, x, y] = [0, 0, 0];
  for (let index = 1; index < ring.length; index++) {
    const [x1, y1] = ring[index - 1];
    const [x2, y2] = ring[index];
    const cross = x1 * y2 - x2 * y1;
    area += cross;
    x += (x1 + x2) * cross;
    y += (y1 + y2) * cross;
  }
  return { area: Math.abs(area), center: [x / (3 * area), y / (3 * area)] };
}

function measure({ geometry }: Feature<Polygon | MultiPolygon>): Extent {
  const outlines =
    geometry.type === 'Polygon'
      ? [geometry.coordinates[0]]
      : geometry.coordinates.map(([outline]) => outline);
  const [mainland] = outlines.map(weigh).sort((a, b) => b.area - a.area);
  const [west, south, east, north] = bbox(geometry);
  return [east, north, west, south, ...mainland.center].map(round) as Extent;
}

const topology = atlas as unknown as Topology<{ states: GeometryCollection<{ name: string }> }>;
const shapes = feature(topology, topology.objects.states).features as Feature<
  Polygon | MultiPolygon,
  { name: string }
>[];

const rows = usStateNames.map(({ id, name }) => {
  const shape = shapes.find(({ properties }) => properties.name === name);
  const extent = fixed[id] ?? (shape && measure(shape));
  if (!extent) throw new Error(`The atlas has no ${name}`);
  return `  "${id}": ${JSON.stringify(extent).replaceAll(',', ', ')}`;
});
writeFileSync(EXTENTS, `{\n${rows.join(',\n')}\n}\n`);

// Each ring is an encoded line of three decimals, about 100 metres: as exact as the atlas.
const encode = (ring: Position[]) =>
  polyline.encode(
    ring.map(([longitude, latitude]) => [latitude, longitude]),
    3,
  );
const atlasNames: Record<string, string> = { DC: 'District of Columbia', VI: 'United States Virgin Islands' };
const outlines = usStateNames.flatMap(({ id, name }) => {
  const geometry = shapes.find(({ properties }) => properties.name === (atlasNames[id] ?? name))?.geometry;
  if (!geometry) return [];
  const polygons = geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates;
  return [{ id, name, polygons: polygons.map((rings) => rings.map(encode)) }];
});
writeFileSync(SHAPES, `${JSON.stringify(outlines)}\n`);
