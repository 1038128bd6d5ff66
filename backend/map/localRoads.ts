/*
 * Makes up the small roads of the near zooms for one box: streets around towns and trails in the
 * wild. The choices come from noise on fixed positions, not from random numbers or from the box,
 * so neighbouring boxes agree on the roads they share. Both builders look beyond the edge of the
 * box to catch roads that run in from outside.
 */
import type { Feature, MultiLineString } from 'geojson';
import type { Point } from '../geo';
import { mountainHeight, noise, woodedness } from './fields';
import { isLand } from './land';
import { wander } from './outlines';
import type { Box } from './tileAddress';
import { townsWithin } from './towns';

const lines = (coordinates: Point[][]): Feature<MultiLineString> => ({
  type: 'Feature',
  geometry: { type: 'MultiLineString', coordinates },
  properties: {},
});

/**
 * Size of a block in degrees of latitude, about 210 metres.
 */
const BLOCK_DEGREES = 0.0019;

/** A grid of streets around the middle of each town, turned a little its own way. */
export const buildStreets = (box: Box) =>
  townsWithin(box, 0.06)
    .filter(({ population }) => population >= 400)
    .map(({ at: [lon, lat], population }) => {
      // Blocks from the middle to the edge of town, growing with the root of the population so
      // that the area grows with the people: 400 give 3, 16,000 give 11, and from 25,000 on it
      // stays at 14.
      const blocks = Math.min(14, Math.round(Math.sqrt(population / 160)) + 1);
      // About the noise's lower part keeps its streets north to south; other towns turn by up to
      // 0.6 radians either way.
      const turn = noise(lon * 37, lat * 41) < 0.6 ? 0 : (noise(lon * 53, lat * 59) - 0.5) * 1.2;
      // Degrees of longitude shorten northward, so they are stretched to keep blocks square:
      // twofold at 60 degrees.
      const stretch = 1 / Math.cos((lat * Math.PI) / 180);
      const place = (x: number, y: number): Point => [
        lon + (x * Math.cos(turn) - y * Math.sin(turn)) * BLOCK_DEGREES * stretch,
        lat + (x * Math.sin(turn) + y * Math.cos(turn)) * BLOCK_DEGREES,
      ];
      const streets: Point[][] = [];
      for (let i = -blocks; i <= blocks; i += 1) {
        // Towns are round, and no two streets end at the same corner.
        const reach = Math.sqrt(Math.max(0, blocks ** 2 - i ** 2));
        const end = (side: number) =>
          Math.round(reach * (0.7 + 0.5 * noise(i * 3.1 + lon * 7, side + lat * 7)));
        streets.push([place(i, -end(1)), place(i, end(2))], [place(-end(3), i), place(end(4), i)]);
      }
      // The outermost lines have a reach of 0 and would be streets without length.
      return lines(streets.filter(([[ax, ay], [bx, by]]) => ax !== bx || ay !== by));
    });

const TRAIL_DEGREES = 0.13;
/**
 * A fixed origin, so that a node has the same column and row whichever box is asked for.
 */
const TRAILS_FROM: Point = [-124.6, 25];

/** Trails through woods and mountains. */
export function buildTrails({ west, south, east, north }: Box) {
  // Moves a node by less than 0.8 of a cell, so it stays in its own cell and the net doesn't
  // tangle.
  const node = (column: number, row: number): Point => [
    TRAILS_FROM[0] + (column + 0.8 * noise(column * 7.7, row * 3.3)) * TRAIL_DEGREES,
    TRAILS_FROM[1] + (row + 0.8 * noise(column * 3.3, row * 7.7)) * TRAIL_DEGREES,
  ];
  const isWild = ([lon, lat]: Point) =>
    isLand(lon, lat) && (mountainHeight(lon, lat) > 350 || woodedness(lon, lat) > 0.8);
  const trails: Feature<MultiLineString>[] = [];
  const cellOf = (degrees: number, from: number) => Math.floor((degrees - from) / TRAIL_DEGREES);
  // Trails hang on their western or southern node, so the search starts two cells before the box;
  // otherwise those that come in from there would break off at its edge. For west -110 the cell is
  // 112 and the search starts at 110.
  const [firstColumn, lastColumn] = [cellOf(west, TRAILS_FROM[0]) - 2, cellOf(east, TRAILS_FROM[0]) + 1];
  const [firstRow, lastRow] = [cellOf(south, TRAILS_FROM[1]) - 2, cellOf(north, TRAILS_FROM[1]) + 1];
  for (let column = firstColumn; column <= lastColumn; column += 1) {
    for (let row = firstRow; row <= lastRow; row += 1) {
      const start = node(column, row);
      if (!isWild(start)) continue;
      // Links go just east and north, so two neighbours aren't joined twice. The index gives both
      // links a noise value of their own, and the far end must be wild too.
      const ends = [node(column + 1, row), node(column, row + 1)].filter(
        (end, index) => noise(column * 5.3 + index * 77, row * 9.1) > 0.45 && isWild(end),
      );
      if (ends.length) trails.push(lines(ends.map((end) => wander([start, end], 0.45, 0.012))));
    }
  }
  return trails;
}
