import { contours } from 'd3-contour';
import type { Feature, LineString, MultiPolygon } from 'geojson';
import { towns as sampleTowns } from '../data/towns';
import type { Point } from '../geo';
import { nationalParks } from './data/parks';
import { greatLakes, lakes, rivers } from './data/waters';
import { detailedNoise, mountainHeight, noise, smoothStep, woodedness } from './fields';
import { isLand } from './land';
import { blob, smooth, wander } from './outlines';

const polygon = (ring: Point[], properties: object): Feature => ({
  type: 'Feature',
  geometry: { type: 'Polygon', coordinates: [ring] },
  properties,
});

export function buildWater(): Feature[] {
  const ponds: Feature[] = [];
  // Small lakes by the thousand, most of them in the north.
  for (let lat = 25; lat < 49; lat += 0.16) {
    for (let lon = -124; lon < -67; lon += 0.19) {
      const wetness = 0.02 + 0.3 * smoothStep(43, 47.5, lat) * smoothStep(-99, -95, lon);
      const florida = lat < 30.5 && lon > -83 ? 0.25 : 0;
      const mountains = mountainHeight(lon, lat) > 1500 ? 0.05 : 0;
      if (
        noise(lon * 71.3, lat * 53.9) * noise(lon * 31, lat * 29) >
        1 - 2.4 * Math.max(wetness, florida, mountains)
      ) {
        const at: Point = [lon + noise(lon * 91, lat * 3) * 0.16, lat + noise(lon * 3, lat * 91) * 0.13];
        const length = 0.6 + 3.4 * noise(lon * 17, lat * 19) ** 3;
        if (isLand(...at))
          ponds.push(polygon(blob(at, { length, width: length * 0.55, angle: lon * 997 }, 0.7), { rank: 3 }));
      }
    }
  }
  return [
    ...ponds,
    ...lakes.map(({ name, lengthMiles: length, widthMiles: width, angleDegrees: angle, at }) =>
      polygon(blob(at, { length, width, angle }, 0.55), { name, rank: length > 25 ? 1 : 2 }),
    ),
  ];
}

export const buildGreatLakes = (): Feature[] =>
  greatLakes.map(({ name, shore }) =>
    polygon(wander([...shore, shore[0] as Point], 0.16, 0.05), { name, rank: 0 }),
  );

export const buildRivers = (): Feature<LineString>[] =>
  rivers.map(({ name, rank, course }) => ({
    type: 'Feature',
    geometry: { type: 'LineString', coordinates: wander(course, 0.22, 0.02) },
    properties: { name, rank },
  }));

export const buildNationalParks = (): Feature[] =>
  nationalParks.map(({ name, acrossMiles, at }) =>
    polygon(blob(at, { length: acrossMiles, width: acrossMiles * 0.72, angle: at[0] * 97 }, 0.5), {
      name: `${name} National Park`,
      size: acrossMiles,
    }),
  );

/** The smaller parks that the sample places name. */
export const buildStateParks = (): Feature[] =>
  sampleTowns
    .filter(({ areaCategory }) => areaCategory !== 'national_park' && areaCategory !== 'blm')
    .map(({ area, longitude, latitude }) => {
      const at: Point = [longitude + 0.11 + 0.1 * noise(longitude * 9, latitude), latitude + 0.07];
      return polygon(blob(at, { length: 9, width: 5, angle: longitude * 61 }, 0.6), { name: area, size: 9 });
    });

export const BOX = { west: -125, south: 24, step: 0.09, columns: 656, rows: 290 };

/** The area where a value lies above one half. */
export function areaWhere(
  valueAt: (lon: number, lat: number) => number,
  properties = {},
): Feature<MultiPolygon> {
  const values: number[] = [];
  for (let row = 0; row < BOX.rows; row += 1) {
    for (let column = 0; column < BOX.columns; column += 1) {
      const [lon, lat] = [BOX.west + column * BOX.step, BOX.south + row * BOX.step];
      values.push(isLand(lon, lat) ? valueAt(lon, lat) : 0);
    }
  }
  const { coordinates } = contours().size([BOX.columns, BOX.rows]).contour(values, 0.5);
  const toDegrees = ([x, y]: number[]): Point => [
    BOX.west + ((x as number) - 0.5) * BOX.step,
    BOX.south + ((y as number) - 0.5) * BOX.step,
  ];
  return {
    type: 'Feature',
    geometry: {
      type: 'MultiPolygon',
      coordinates: coordinates.map((rings) => rings.map((ring) => smooth(smooth(ring.map(toDegrees))))),
    },
    properties,
  };
}

const west = (lon: number) => smoothStep(-103.5, -106.5, lon);

/** Open desert and steppe between the mountains. */
export const buildBlm = () =>
  areaWhere((lon, lat) => {
    const region = west(lon) * smoothStep(32, 33, lat) * (1 - smoothStep(-120.5, -121.5, lon));
    if (!region) return 0;
    const patches = smoothStep(0.34, 0.62, detailedNoise(lon * 2.3 + 40, lat * 2.9, 4));
    return region * patches * (1 - 0.8 * woodedness(lon, lat));
  });

/** Woods on the mountains of the west, and the old forests of the east. */
export const buildForests = () =>
  areaWhere((lon, lat) => {
    const slopes = smoothStep(350, 1300, mountainHeight(lon, lat));
    const lakeland = smoothStep(45, 46.5, lat) * smoothStep(-95, -93, lon) * smoothStep(-83, -85, lon) * 0.8;
    const region = Math.max(slopes, lakeland);
    return region && region * smoothStep(0.28, 0.58, detailedNoise(lon * 2.6, lat * 3.1 + 70, 4));
  });
