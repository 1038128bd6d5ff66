import type { Point } from '../geo';
import { noise } from './fields';

const MILES_PER_DEGREE = 69;

/** Cuts the corners of a line; its ends stay. */
export function smooth(line: Point[]): Point[] {
  const cut = line.slice(1).flatMap(([bx, by], index): Point[] => {
    const [ax, ay] = line[index] as Point;
    return [
      [ax * 0.75 + bx * 0.25, ay * 0.75 + by * 0.25],
      [ax * 0.25 + bx * 0.75, ay * 0.25 + by * 0.75],
    ];
  });
  return [line[0] as Point, ...cut, line.at(-1) as Point];
}

/** A natural-looking outline: an ellipse with bays and headlands. Closed, as GeoJSON wants it. */
export function blob(
  [lon, lat]: Point,
  { length, width = length, angle = 0 }: { length: number; width?: number; angle?: number },
  roughness: number,
): Point[] {
  const turn = (angle * Math.PI) / 180;
  const corners = length < 5 ? 36 : 130;
  const ring: Point[] = [];
  for (let i = 0; i < corners; i += 1) {
    const t = (i / corners) * 2 * Math.PI;
    const [c, s] = [Math.cos(t), Math.sin(t)];
    // Read along a circle, the noise ends where it began.
    const bays = noise(lon * 7 + c * 2, lat * 7 + s * 2) + 0.6 * noise(lon * 3 + c * 6, lat * 3 + s * 6);
    const shore = noise(lon + c * 11, lat + s * 11);
    const reach = 1 + roughness * (bays - 0.8 + 0.4 * (shore - 0.5));
    const [along, across] = [(c * length * reach) / 2, (s * width * reach) / 2];
    // Long waters bend.
    const bend = ((length - width) / 9) * Math.sin(c * 3 + lon);
    const east = along * Math.cos(turn) - (across + bend) * Math.sin(turn);
    const north = along * Math.sin(turn) + (across + bend) * Math.cos(turn);
    ring.push([
      lon + east / (MILES_PER_DEGREE * Math.cos((lat * Math.PI) / 180)),
      lat + north / MILES_PER_DEGREE,
    ]);
  }
  return smooth([...ring, ring[0] as Point]);
}

/** A line that wanders between its points, in steps of at most `step` degrees. */
export function wander(points: Point[], sway: number, step: number): Point[] {
  const bend = ([ax, ay]: Point, [bx, by]: Point, depth: number): Point[] => {
    const length = Math.hypot(bx - ax, by - ay);
    if (length < step || depth > 12) return [[ax, ay]];
    const offset = (noise((ax + bx) * 911.7, (ay + by) * 733.1) - 0.5) * 2 * sway;
    const middle: Point = [(ax + bx) / 2 - (by - ay) * offset, (ay + by) / 2 + (bx - ax) * offset];
    return [...bend([ax, ay], middle, depth + 1), ...bend(middle, [bx, by], depth + 1)];
  };
  const line = points.slice(1).flatMap((point, index) => bend(points[index] as Point, point, 0));
  return smooth([...line, points.at(-1) as Point]);
}
