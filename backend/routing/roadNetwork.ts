import type { Feature, LineString } from 'geojson';
import once from 'lodash/once';
import { lengthOf, type Point } from '../geo';
import { buildInterstates, buildMainRoads } from '../map/roads';
import { type Cut, findCrossings } from './crossings';

export interface Road {
  /** The junctions at its ends. */
  ends: [string, string];
  line: Point[];
  miles: number;
  kind: string;
}

export interface RoadNetwork {
  roads: Road[];
  /** The roads that meet at a junction. */
  junctions: Map<string, Road[]>;
  /** Points of roads by the cell that they lie in. */
  cells: Map<string, { road: Road; index: number }[]>;
}

const CELL_DEGREES = 0.25;
/** How far a town may lie from an interstate and still have an exit. */
const EXIT_DEGREES = 0.06;

export const cellOf = ([longitude, latitude]: Point): [number, number] => [
  Math.floor(longitude / CELL_DEGREES),
  Math.floor(latitude / CELL_DEGREES),
];

const makeRoad = (ends: [string, string], line: Point[], kind: string): Road => ({
  ends,
  line,
  miles: lengthOf(line),
  kind,
});

interface Line {
  points: Point[];
  kind: string;
}

const linesOf = (features: Feature<LineString>[]): Line[] =>
  features.map(({ geometry, properties }) => ({
    points: geometry.coordinates as Point[],
    kind: String(properties?.kind),
  }));

function group<T>(entries: Iterable<[string, T]>): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const [key, value] of entries) {
    const known = groups.get(key);
    if (known) known.push(value);
    else groups.set(key, [value]);
  }
  return groups;
}

const joinAtEnds = (roads: Road[]) =>
  group(roads.flatMap((road) => road.ends.map((end): [string, Road] => [end, road])));

/** Islands and other pieces that no road joins to the rest are left out. */
function keepLargestPart(roads: Road[]): Road[] {
  const junctions = joinAtEnds(roads);
  const seen = new Set<Road>();
  let largest: Road[] = [];
  for (const first of roads) {
    if (seen.has(first)) continue;
    const part = [first];
    seen.add(first);
    // The list grows while it is walked through.
    for (const road of part) {
      for (const next of road.ends.flatMap((end) => junctions.get(end) ?? [])) {
        if (seen.has(next)) continue;
        seen.add(next);
        part.push(next);
      }
    }
    if (part.length > largest.length) largest = part;
  }
  return largest;
}

/** Interstates pass towns by: short roads lead from the towns to them. */
function buildExits(interstates: Line[], towns: Point[]): Line[] {
  const townsByCell = group(towns.map((town): [string, Point] => [cellOf(town).join(), town]));
  return interstates.flatMap(({ points }) => {
    const exits = new Map<Point, { point: Point; far: number }>();
    for (const point of points) {
      const [column, row] = cellOf(point);
      for (let x = column - 1; x <= column + 1; x += 1) {
        for (let y = row - 1; y <= row + 1; y += 1) {
          for (const town of townsByCell.get(`${x},${y}`) ?? []) {
            const far = Math.hypot(town[0] - point[0], town[1] - point[1]);
            if (far < Math.min(EXIT_DEGREES, exits.get(town)?.far ?? 1)) exits.set(town, { point, far });
          }
        }
      }
    }
    // A little beyond the interstate, so that the two cross.
    return [...exits].map(([town, { point }]) => ({
      points: [town, [point[0] * 1.05 - town[0] * 0.05, point[1] * 1.05 - town[1] * 0.05] as Point],
      kind: 'secondary',
    }));
  });
}

/** Cuts every line where it meets another one. */
const cutIntoRoads = (lines: Line[]): Road[] =>
  findCrossings(lines.map(({ points }) => points)).flatMap((cuts, index) => {
    const { points, kind } = lines[index] as Line;
    const ends = [
      { at: 0, point: points[0] as Point },
      ...cuts.sort((a, b) => a.at - b.at),
      { at: points.length - 1, point: points.at(-1) as Point },
    ];
    return ends.slice(1).map((end, position) => {
      const start = ends[position] as Cut;
      const between = points.slice(Math.floor(start.at) + 1, Math.ceil(end.at));
      return makeRoad([String(start.point), String(end.point)], [start.point, ...between, end.point], kind);
    });
  });

/** The roads of the map that lead from town to town. */
export const getRoadNetwork = once((): RoadNetwork => {
  const mainRoads = linesOf(buildMainRoads());
  const interstates = linesOf(buildInterstates());
  const towns = new Map(mainRoads.map(({ points }) => [String(points[0]), points[0] as Point]));
  const roads = keepLargestPart(
    cutIntoRoads([...mainRoads, ...interstates, ...buildExits(interstates, [...towns.values()])]),
  );
  const points = roads.flatMap((road) =>
    road.line.map((point, index): [string, { road: Road; index: number }] => [
      cellOf(point).join(),
      { road, index },
    ]),
  );
  return { roads, junctions: joinAtEnds(roads), cells: group(points) };
});
