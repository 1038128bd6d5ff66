/*
 * Computes the made-up ground as pure functions of longitude and latitude: the same place gives
 * the same value however often and in whatever order it is asked for, so separately drawn pieces
 * of the map fit together. A hash of whole numbers feeds the smooth noise, and the noise roughens
 * both the heights and the woods. The real ranges enter through a coarse grid of crest heights,
 * which the first call of mountainHeight builds and later calls share. Elevation multiplies ridged
 * noise by that height, while woodedness uses it to put forest on slopes.
 */
import type { Point } from '../geo';
import { ranges } from './data/mountains';

// The ground of the map: made up, but with the real mountains in their real places.

function hash(x: number, y: number): number {
  // Math.imul multiplies in 32 bits and drops the overflow; plain multiplication would round large
  // products and lose the low bits that the mixing needs.
  let h = Math.imul(x, 374761393) + Math.imul(y, 668265263);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  // The unsigned shift turns a negative result into a positive one, and dividing by 2 to the power
  // of 32 leaves a value from 0 to just below 1.
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
}

/** Smooth random values from 0 to 1; features are about one unit wide. */
export function noise(x: number, y: number): number {
  // Floor, not truncation: west of Greenwich the longitudes are negative, and fx and fy must still
  // run from 0 to 1.
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const [fx, fy] = [x - left, y - top];
  // Eases the blend so that its slope is 0 at the corners and neighbouring cells join without a
  // crease: 0.25 becomes 0.15625, while 0.5 stays 0.5.
  const [u, v] = [fx * fx * (3 - 2 * fx), fy * fy * (3 - 2 * fy)];
  const upper = hash(left, top) * (1 - u) + hash(left + 1, top) * u;
  const lower = hash(left, top + 1) * (1 - u) + hash(left + 1, top + 1) * u;
  return upper * (1 - v) + lower * v;
}

/** Noise with finer and finer detail, from 0 to 1. */
export function detailedNoise(x: number, y: number, octaves: number): number {
  // Dividing by the total of the weights keeps the result within 0 to 1: three octaves weigh 1 +
  // 0.5 + 0.25 = 1.75. At least one octave is needed, as none would give 0 / 0.
  let [sum, weight, total] = [0, 1, 0];
  for (let octave = 0; octave < octaves; octave += 1) {
    // Turned a little each time, or the grid would show.
    const [turnedX, turnedY] = [x * 0.8 - y * 0.6 + octave * 17.3, x * 0.6 + y * 0.8 - octave * 9.1];
    sum += weight * noise(turnedX, turnedY);
    total += weight;
    weight *= 0.5;
    // The next octave starts from the turned point, so the turns add up. Doubling the coordinates
    // halves the size of the features.
    [x, y] = [turnedX * 2, turnedY * 2];
  }
  return sum / total;
}

/**
 * Eases from 0 at "from" to 1 at "to" and stays flat beyond them. The bounds may be given the
 * other way round for a falling direction: smoothStep(-101, -106, lon) is 0 east of -101, 0.5 at
 * -103.5 and 1 west of -106. They must differ, as the span is a divisor.
 */
export const smoothStep = (from: number, to: number, value: number): number => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/**
 * Covers longitudes from -172 to about -50 and latitudes from 14 to about 74. Row 0 is the
 * southernmost.
 */
const GRID = { west: -172, south: 14, step: 0.2, columns: 610, rows: 300 };

/**
 * Measures in degrees of latitude: shrink shortens the differences in longitude to match. Clamping
 * "along" to 0 to 1 keeps the nearest point on the segment instead of on its endless line.
 * Neighbouring crest points must differ, or the division is 0 / 0.
 */
function distanceToCrest([x, y]: Point, crest: Point[], shrink: number): number {
  let nearest = Number.POSITIVE_INFINITY;
  for (let i = 1; i < crest.length; i += 1) {
    const [[ax, ay], [bx, by]] = [crest[i - 1] as Point, crest[i] as Point];
    const [dx, dy] = [(bx - ax) * shrink, by - ay];
    const [px, py] = [(x - ax) * shrink, y - ay];
    const along = Math.min(1, Math.max(0, (px * dx + py * dy) / (dx * dx + dy * dy)));
    nearest = Math.min(nearest, Math.hypot(px - along * dx, py - along * dy));
  }
  return nearest;
}

let mountainGrid: Float32Array | undefined;

/** Crest heights in meters, fading out from each range. */
function buildMountainGrid(): Float32Array {
  const grid = new Float32Array(GRID.columns * GRID.rows);
  for (const { crest, width, heightMeters } of ranges) {
    // Only limits which cells are visited, since the height is already 0 at the full width.
    // Longitudes get twice the reach because their degrees shorten northward: at 60 degrees a
    // width of 1 spans 2 degrees of longitude, and 3.2 are searched.
    const reach = width * 1.6;
    const lons = crest.map(([lon]) => lon);
    const lats = crest.map(([, lat]) => lat);
    const first = Math.floor((Math.min(...lons) - reach * 2 - GRID.west) / GRID.step);
    const last = Math.ceil((Math.max(...lons) + reach * 2 - GRID.west) / GRID.step);
    for (let row = 0; row < GRID.rows; row += 1) {
      const lat = GRID.south + row * GRID.step;
      if (lat < Math.min(...lats) - reach || lat > Math.max(...lats) + reach) continue;
      const shrink = Math.cos((lat * Math.PI) / 180);
      for (let column = Math.max(0, first); column < Math.min(GRID.columns, last); column += 1) {
        const distance = distanceToCrest([GRID.west + column * GRID.step, lat], crest, shrink);
        // Full height on the crest, half of it at half the width: 3000 meters with width 1 give
        // 1500 at distance 0.5.
        const height = heightMeters * (1 - smoothStep(0, width, distance));
        const place = row * GRID.columns + column;
        // The higher range wins where two overlap; adding them would pile up mountains higher than
        // either.
        grid[place] = Math.max(grid[place] as number, height);
      }
    }
  }
  return grid;
}

/** How high mountains may rise here, in meters; 0 in the plains. */
export function mountainHeight(lon: number, lat: number): number {
  mountainGrid ??= buildMountainGrid();
  // Foothills and valleys: without them a range would look like a sausage.
  const shiftX = (noise(lon * 1.9, lat * 1.9) - 0.5) * 0.9 + (noise(lon * 6.1, lat * 6.1) - 0.5) * 0.4;
  // The offset of 50 reads another part of the noise, so the shift northward doesn't follow the
  // one eastward. Each shift stays within 0.65 degrees.
  const shiftY =
    (noise(lon * 1.9 + 50, lat * 1.9) - 0.5) * 0.9 + (noise(lon * 6.1 + 50, lat * 6.1) - 0.5) * 0.4;
  // Stops at 608.999, so that the cell to the right, at most 609, still lies in the row. Places
  // outside the grid take the values of its edge.
  const x = Math.min(GRID.columns - 1.001, Math.max(0, (lon + shiftX - GRID.west) / GRID.step));
  const y = Math.min(GRID.rows - 1.001, Math.max(0, (lat + shiftY - GRID.south) / GRID.step));
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [u, v] = [x - column, y - row];
  const at = row * GRID.columns + column;
  const value = (place: number) => mountainGrid?.[place] as number;
  const south = value(at) * (1 - u) + value(at + 1) * u;
  const north = value(at + GRID.columns) * (1 - u) + value(at + GRID.columns + 1) * u;
  return south * (1 - v) + north * v;
}

/**
 * Directions for the octaves of elevation, worked out once. There are 16, so elevation can't be
 * asked for more octaves than that.
 */
const turns = Array.from(
  { length: 16 },
  (_, octave) => [Math.cos(octave * 0.7), Math.sin(octave * 0.7)] as const,
);

/** Height of the ground in meters, with as much detail as asked for. */
export function elevation(lon: number, lat: number, octaves: number): number {
  // Bent, the ridges join into chains instead of rings.
  const x = lon * 0.78 + 0.1 * noise(lon * 4.3, lat * 4.3);
  const y = lat + 0.1 * noise(lon * 4.3 + 9, lat * 4.3);
  const mountains = mountainHeight(lon, lat);
  // Raises the dry west by up to 500 meters: in full west of -106 and south of 47, fading to
  // nothing at -101 and at 50.
  const basins = smoothStep(-101, -106, lon) * smoothStep(50, 47, lat) * 500;
  let [ridges, weight, scale] = [0, 0.55, 2.6];
  for (let octave = 0; octave < octaves; octave += 1) {
    const [cos, sin] = turns[octave] as readonly [number, number];
    const across = (x * cos - y * sin) * scale + octave * 31.7;
    // Folds the noise at its middle: 0.5 becomes a crest of 1, while 0 and 1 become valleys of 0.
    // Squaring it in the sum narrows the crests, as a ridge of 0.5 counts only 0.25.
    const ridge = 1 - Math.abs(2 * noise(across, (x * sin + y * cos) * scale) - 1);
    ridges += weight * ridge * ridge;
    weight *= 0.47;
    scale *= 2.1;
  }
  // The 130 leaves low hills where there are no mountains. More octaves add finer ridges to the
  // same coarse shape and never lower the ground.
  return ridges * (mountains + basins + 130);
}

/** From 0 in the desert to 1 in deep woods. */
export function woodedness(lon: number, lat: number): number {
  const east = smoothStep(-100, -91, lon) * 0.72;
  const northwest = smoothStep(-120.6, -122.4, lon) * smoothStep(38, 42, lat) * 0.85;
  const north = smoothStep(48.5, 52, lat) * smoothStep(70, 64, lat) * 0.7;
  const slopes = smoothStep(500, 2000, mountainHeight(lon, lat)) * 0.75;
  const patches = (detailedNoise(lon * 1.7, lat * 2.2, 4) - 0.5) * 0.9;
  // The strongest reason for woods counts, not their sum, or wooded slopes in the east would
  // saturate. Patches shift it by up to 0.45 either way, which makes clearings in woods and groves
  // in open land, and the clamp keeps the promised range.
  return Math.min(1, Math.max(0, Math.max(east, northwest, north, slopes) + patches));
}
