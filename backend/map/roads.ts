/*
 * Makes the map's roads as GeoJSON lines between towns: interstates and highways follow lists of
 * town names, the others come from a rule that links neighbouring towns. The nets are built from
 * large towns to small, primary before secondary before minor, and each receives the pairs joined
 * so far in `known`, so that it can skip them. Interstates stay outside this bookkeeping. The
 * primary and secondary nets are built once and kept, while minor roads are worked out for a box
 * on each call.
 */
import type { Feature, LineString } from 'geojson';
import once from 'lodash/once';
import type { Point } from '../geo';
import { highways } from './data/highways';
import { interstates } from './data/interstates';
import { noise } from './fields';
import { isLand } from './land';
import { wander } from './outlines';
import type { Box } from './tileAddress';
import { type Town, towns, townsWithin } from './towns';

export type RoadKind = 'interstate' | 'primary' | 'secondary' | 'minor';

const CELL_DEGREES = 0.5;
const STEP_DEGREES = 0.03;

const road = (from: Point[], kind: RoadKind, sway: number, ref?: string): Feature<LineString> => ({
  type: 'Feature',
  geometry: { type: 'LineString', coordinates: wander(from, sway, STEP_DEGREES) },
  properties: { kind, ...(ref && { ref }) },
});

/** By name and state, the largest of a name. */
const getPlaces = once(
  () => new Map([...towns].reverse().map((town) => [`${town.name} ${town.region}`, town.at])),
);

/** The real ones, from town to town. */
export function buildInterstates(): Feature<LineString>[] {
  return interstates.map(({ number, towns: names }) => {
    // A name without an entry gives undefined and is dropped below, so the road then runs straight
    // on to the next town found.
    const points = names.map((name) => getPlaces().get(name.replace('New York City', 'New York')));
    return road(
      points.filter((point) => point !== undefined),
      'interstate',
      0.07,
      number,
    );
  });
}

/**
 * In degrees of latitude: a degree of longitude counts for only 0.78, as meridians draw together
 * away from the equator. The reaches below use this measure.
 */
const distance = ([ax, ay]: Point, [bx, by]: Point) => Math.hypot((ax - bx) * 0.78, ay - by);

/** Joins neighbours: two towns share a road when no third lies between them. */
function connect(all: Town[], reachDegrees: number): [Town, Town][] {
  // Towns are sorted into square cells, so that each is compared with those in nearby cells and
  // not with the whole list.
  const cells = new Map<string, Town[]>();
  const cellOf = ([x, y]: Point) => [Math.floor(x / CELL_DEGREES), Math.floor(y / CELL_DEGREES)] as const;
  for (const town of all) {
    const key = cellOf(town.at).join();
    cells.set(key, [...(cells.get(key) ?? []), town]);
  }
  // A reach of 2.2 with cells of 0.5 gives 5, so 11 by 11 cells are searched.
  const span = Math.ceil(reachDegrees / CELL_DEGREES);
  const roads: [Town, Town][] = [];
  for (const town of all) {
    const [column, row] = cellOf(town.at);
    const near: Town[] = [];
    for (let x = column - span; x <= column + span; x += 1)
      for (let y = row - span; y <= row + span; y += 1) near.push(...(cells.get(`${x},${y}`) ?? []));
    // Cutting after the sort leaves the test below intact: a third town must be nearer than
    // `other`, so it stands earlier in this same list.
    const sorted = near
      .filter((other) => other !== town)
      .map((other) => ({ other, far: distance(town.at, other.at) }))
      .filter(({ far }) => far < reachDegrees)
      .sort((a, b) => a.far - b.far)
      .slice(0, 14);
    for (const { other, far } of sorted) {
      // A pair turns up from both ends. Skipping neighbours to the west leaves pairs ordered from
      // west to east, which the keys in `known` rely on.
      if (other.at[0] < town.at[0]) continue;
      // The third town counts as between when it lies inside the circle that has the two towns at
      // the ends of its diameter. For towns 5 apart, a third at 3 from both gives 4.24 and
      // prevents the road; one at 3 and 4 gives exactly 5 and does not.
      const isBetween = sorted.some(
        (third) => third.far < far && Math.hypot(third.far, distance(third.other.at, other.at)) < far,
      );
      if (!isBetween) roads.push([town, other]);
    }
  }
  return roads;
}

/** No road leads over a lake or a bay. */
const isDry = ([ax, ay]: Point, [bx, by]: Point) =>
  [0.2, 0.35, 0.5, 0.65, 0.8].every((t) => isLand(ax + (bx - ax) * t, ay + (by - ay) * t));

interface Network {
  among: Town[];
  reach: number;
  kind: RoadKind;
  sway: number;
  /**
   * Keys of joined pairs, western town first. `buildNetwork` adds to this set, so the caller must
   * pass one that may change.
   */
  known: Set<string>;
}

function buildNetwork({ among, reach, kind, sway, known }: Network) {
  const roads: Feature<LineString>[] = [];
  for (const [a, b] of connect(among, reach)) {
    const key = `${a.at}/${b.at}`;
    // A pair across water is not added to `known`, so a later net that contains both towns tests
    // it again.
    if (known.has(key) || !isDry(a.at, b.at)) continue;
    known.add(key);
    // Rounding lets roads at similar latitudes share a number: 40.1 and 40.3 times 1.5 both round
    // to 60.
    const number = 2 + Math.floor(noise(Math.round(a.at[1] * 1.5) * 3.7, Math.round(b.at[1]) * 1.3) * 190);
    roads.push(road([a.at, b.at], kind, sway, kind === 'minor' ? undefined : String(number)));
  }
  return roads;
}

const atLeast = (smallest: number) => towns.filter(({ population }) => population >= smallest);

/** Real ones too, each piece from one town to the next. */
const buildHighways = (known: Set<string>) =>
  highways.flatMap(({ number, towns: names }) =>
    names.slice(1).flatMap((name, index) => {
      // Each name must have an entry in `getPlaces`; unlike for interstates, nothing here drops a
      // missing one.
      const ends = [names[index] as string, name].map((end) => getPlaces().get(end) as Point);
      const [west, east] = ends.sort((a, b) => a[0] - b[0]) as [Point, Point];
      // This must have the same form as the key in `buildNetwork`, or the primary net would join
      // these towns again.
      known.add(`${west}/${east}`);
      return road([west, east], 'primary', 0.1, number);
    }),
  );

const getPrimaryRoads = once(() => {
  const known = new Set<string>();
  // Highways go first because they fill `known` for the net that follows.
  const roads = buildHighways(known);
  roads.push(...buildNetwork({ among: atLeast(25_000), reach: 2.2, kind: 'primary', sway: 0.1, known }));
  return { roads, known };
});

const getSecondaryRoads = once(() => {
  // A copy, as the secondary roads are added to it and the kept primary result must not change.
  const known = new Set(getPrimaryRoads().known);
  const among = atLeast(5000);
  return { roads: buildNetwork({ among, reach: 0.95, kind: 'secondary', sway: 0.14, known }), known };
});

/** A made-up net between the cities. */
export const buildPrimaryRoads = () => getPrimaryRoads().roads;

/** The same with the roads between the larger towns. */
export const buildMainRoads = () => [...getPrimaryRoads().roads, ...getSecondaryRoads().roads];

/**
 * Equal to the cell size, so the search for neighbours goes one cell each way.
 */
const MINOR_REACH = 0.5;

/** The roads between the small towns in and around the box. */
export const buildMinorRoads = (box: Box) =>
  buildNetwork({
    // Whether two towns are joined also depends on their neighbours.
    among: townsWithin(box, 2.6 * MINOR_REACH).filter(({ population }) => population >= 1000),
    reach: MINOR_REACH,
    kind: 'minor',
    sway: 0.2,
    known: new Set(getSecondaryRoads().known),
  });
