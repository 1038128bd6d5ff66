/*
 * Loads the outlines of states, counties, the nation and other countries from the atlas packages
 * and shapes them into land, borders and a test for dry land. The files are read synchronously on
 * import, so the exported areas are ready for importing modules. The test works on a grid of cells
 * that its first call fills from the state polygons through fillRings; later calls just look up a
 * cell.
 */
import { readFileSync } from 'node:fs';
import type { Feature, FeatureCollection, Geometry, MultiLineString, MultiPolygon, Polygon } from 'geojson';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Point } from '../geo';

/**
 * Resolving the path as a module finds the file in the installed package whatever the working
 * directory is. The cast is a promise about the content, not a check.
 */
function readTopology<Name extends string>(file: string) {
  return JSON.parse(readFileSync(require.resolve(file), 'utf8')) as Topology<
    Record<Name, GeometryCollection<{ name: string }>>
  >;
}

type NamedAreas = FeatureCollection<Geometry, { name: string }>;

const states = readTopology<'states'>('us-atlas/states-10m.json');
const nation = readTopology<'nation'>('us-atlas/nation-10m.json');
const counties = readTopology<'counties'>('us-atlas/counties-10m.json');
const countries = readTopology<'countries'>('world-atlas/countries-50m.json');

const asFeature = (geometry: Geometry, properties = {}): Feature => ({
  type: 'Feature',
  geometry,
  properties,
});

export const stateAreas = feature(states, states.objects.states) as NamedAreas;

/**
 * Leaves out id 840, the ISO number of the United States, because the nation is added from its own
 * atlas below; otherwise it would be drawn twice.
 */
const otherCountries = (feature(countries, countries.objects.countries) as NamedAreas).features.filter(
  ({ id, properties }) => id !== '840' && properties.name !== 'Antarctica',
);

/**
 * Gives both kinds of area the same shape: a list of polygons, each a list of rings with the outer
 * one first. Other geometries must not be passed in, as the cast hides them.
 */
export const polygonsOf = (geometry: Geometry): Point[][][] => {
  const { type, coordinates } = geometry as Polygon | MultiPolygon;
  return (type === 'Polygon' ? [coordinates] : coordinates) as Point[][][];
};

/** Goes on beyond the date line, from which a ring would else jump back across the whole world. */
function unwrap(ring: Point[]): Point[] {
  // The shift carries over to the points that follow. From 179 to -179 the step is -358, so the
  // shift becomes 360 and the point lands at 181; crossing back takes it to 0 again. Steps are
  // measured on the original longitudes, which map leaves untouched.
  let shift = 0;
  return ring.map(([lon, lat], index) => {
    const step = lon - (ring[index - 1]?.[0] ?? lon);
    if (Math.abs(step) > 180) shift -= Math.sign(step) * 360;
    return [lon + shift, lat];
  });
}

const unwrapArea = (geometry: Geometry): MultiPolygon => ({
  type: 'MultiPolygon',
  coordinates: polygonsOf(geometry).map((rings) => rings.map(unwrap)),
});

export const landAreas: Feature[] = [
  ...otherCountries.map(({ geometry }) => asFeature(unwrapArea(geometry), { abroad: true })),
  // In one piece: between single states, tiles would show seams.
  ...(feature(nation, nation.objects.nation) as NamedAreas).features.map(({ geometry }) =>
    asFeature(geometry),
  ),
];

/** The whole world: the land is drawn upon it. */
export const seaAround = asFeature({
  type: 'Polygon',
  coordinates: [
    [
      [-180, -86],
      [180, -86],
      [180, 86],
      [-180, 86],
      [-180, -86],
    ],
  ],
});

const line = (coordinates: MultiLineString['coordinates'], kind: string) =>
  asFeature({ type: 'MultiLineString', coordinates }, { kind });

// Only lines between two areas: the coast draws itself.
export const borders: Feature[] = [
  line(mesh(counties, counties.objects.counties, (a, b) => a !== b).coordinates, 'county'),
  line(mesh(states, states.objects.states, (a, b) => a !== b).coordinates, 'state'),
  line(mesh(countries, countries.objects.countries, (a, b) => a !== b).coordinates, 'country'),
];

/**
 * One byte for each cell, about 3 million in all, covering longitudes from -180 to -50 and
 * latitudes from 14 to 72.
 */
const GRID = { west: -180, south: 14, step: 0.05, columns: 2600, rows: 1160 };
let grid: Uint8Array | undefined;

/** Fills what lies inside an odd number of rings. The rings are in cells of the grid. */
export function fillRings(rings: Point[][], columns: number, rows: number, target: Uint8Array, value = 1) {
  // Collects, for each row, where the sides of the rings cross the line through the middle of its
  // cells.
  const crossings: number[][] = Array.from({ length: rows }, () => []);
  for (const ring of rings) {
    // Starting with the last point closes the ring whether or not it repeats its first point.
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i, i += 1) {
      const [[ax, ay], [bx, by]] = [ring[j] as Point, ring[i] as Point];
      // Counts rows whose middle lies between the two ends, the upper end excluded: from 1.2 to
      // 3.7 that is rows 1 to 3. A corner exactly on a middle is so not counted twice along a side
      // that goes on, and a level side gets no rows, which keeps the division below from dividing
      // by 0.
      const first = Math.max(0, Math.ceil(Math.min(ay, by) - 0.5));
      const last = Math.min(rows - 1, Math.ceil(Math.max(ay, by) - 0.5) - 1);
      for (let row = first; row <= last; row += 1) {
        crossings[row]?.push(ax + ((row + 0.5 - ay) / (by - ay)) * (bx - ax));
      }
    }
  }
  crossings.forEach((xs, row) => {
    // Without the comparison, sort would order the numbers as text and put 10 before 9.
    xs.sort((a, b) => a - b);
    // Held within the row, so that a ring reaching beyond the grid can't spill into the next one.
    const cellAt = (x: number) => row * columns + Math.min(columns, Math.max(0, Math.round(x)));
    // Fills between the first and second crossing, the third and fourth, and so on, which leaves
    // holes open. Crossings at 2.3, 5.6, 8.1 and 10 fill cells 2 to 5 and 8 to 9, as the end of a
    // fill is excluded.
    for (let i = 1; i < xs.length; i += 2) {
      target.fill(value, cellAt(xs[i - 1] as number), cellAt(xs[i] as number));
    }
  });
}

/** Whether a point of the United States lies on dry land, to about two miles. */
export function isLand(lon: number, lat: number): boolean {
  if (!grid) {
    grid = new Uint8Array(GRID.columns * GRID.rows);
    for (const { geometry } of stateAreas.features) {
      for (const rings of polygonsOf(geometry)) {
        const inCells = rings.map((ring) =>
          ring.map(([x, y]): Point => [(x - GRID.west) / GRID.step, (y - GRID.south) / GRID.step]),
        );
        // Each polygon is filled on its own with its holes. Putting several into one call would
        // let overlapping ones cancel each other out.
        fillRings(inCells, GRID.columns, GRID.rows, grid);
      }
    }
  }
  const column = Math.floor((lon - GRID.west) / GRID.step);
  const row = Math.floor((lat - GRID.south) / GRID.step);
  // The longitude must lie within the grid, as the column isn't checked. North or south of it the
  // index falls outside the array, and undefined counts as no land.
  return grid[row * GRID.columns + column] === 1;
}
