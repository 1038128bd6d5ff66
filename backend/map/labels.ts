/*
 * Turns towns, peaks, named areas and states into point features that carry what a label needs:
 * the name and the values by which it is filtered and sorted. Towns and peaks bring their own
 * position. For areas and states it is the centre of gravity of an outer ring, which the same
 * helper computes along with the ring's size.
 */
import type { Feature, Point as GeoPoint } from 'geojson';
import type { Point } from '../geo';
import { peaks } from './data/mountains';
import { polygonsOf, stateAreas } from './land';
import { citiesAbroad, towns } from './towns';

const label = (at: Point, properties: object): Feature<GeoPoint> => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: at },
  properties,
});

/** The zoom at which a town of this size gets its name. */
function firstZoom(population: number, isCapital: boolean) {
  // Falls from large to small, so the first size that fits decides: 200,000 people pass at index 2
  // and give zoom 5. The 0 at the end catches the smallest places, at zoom 10.
  const sizes = [1_500_000, 500_000, 180_000, 70_000, 25_000, 9000, 3500, 0];
  const bySize = 3 + sizes.findIndex((size) => population >= size);
  // Capitals appear at zoom 5 at the latest: one with 15,000 people would else wait until 8.
  // Larger ones keep their earlier zoom.
  return isCapital ? Math.min(5, bySize) : bySize;
}

/**
 * Cities abroad come one zoom later than towns of the same size at home: 1,500,000 people mean
 * zoom 4 instead of 3.
 */
export const buildTownLabels = () => [
  ...towns.map(({ name, population, isCapital, at }) =>
    label(at, { name, population, zoom: firstZoom(population, isCapital), capital: isCapital }),
  ),
  ...citiesAbroad.map(({ name, population, at }) =>
    label(at, { name, population, zoom: firstZoom(population, false) + 1, abroad: true }),
  ),
];

/**
 * The height goes in twice: as text to show, such as "14,505 ft", and as a number, since text
 * can't be sorted by size.
 */
export const buildPeaks = () =>
  peaks.map(({ name, feet, at }) =>
    label(at, { name, feet: `${feet.toLocaleString('en-US')} ft`, height: feet }),
  );

/**
 * Sums the cross products of neighbouring points. The ring must repeat its first point at the end,
 * or the closing side is missing. The sum is twice the signed area, and its sign cancels out in
 * the centre, so the direction of the ring doesn't matter. A square from 0,0 to 2,2 sums to 8:
 * area 4, centre 24 / 24 = 1 both ways. A ring without area has no centre and gives NaN.
 */
function areaAndCentre(ring: Point[]) {
  let [area, x, y] = [0, 0, 0];
  for (let i = 1; i < ring.length; i += 1) {
    const [[ax, ay], [bx, by]] = [ring[i - 1] as Point, ring[i] as Point];
    const part = ax * by - bx * ay;
    area += part;
    x += (ax + bx) * part;
    y += (ay + by) * part;
  }
  return { area: Math.abs(area / 2), centre: [x / (3 * area), y / (3 * area)] as Point };
}

/** One label for each named area: on the areas themselves each tile would bring its own. */
export const buildAreaLabels = (areas: Feature[]) =>
  areas
    .filter(({ properties }) => properties?.name)
    .map(({ geometry, properties }) => {
      // Takes the outer ring of the first part; further parts and holes don't move the label.
      const [[ring]] = polygonsOf(geometry) as [[Point[]]];
      return label(areaAndCentre(ring).centre, properties ?? {});
    });

/** Where the middle of the largest part is no good place for the name. */
const betterPlaces: Record<string, Point> = {
  Florida: [-81.75, 28.35],
  Louisiana: [-92.45, 31.0],
  Michigan: [-84.75, 43.55],
  Idaho: [-114.55, 43.75],
  Maryland: [-76.85, 39.45],
};

export const buildStateLabels = () =>
  stateAreas.features.map(({ geometry, properties: { name } }) => {
    const parts = polygonsOf(geometry).map((rings) => areaAndCentre(rings[0] as Point[]));
    // The largest part gets the name, so islands don't pull it out to sea. Its area, in square
    // degrees and with holes counted in, becomes the size of the label.
    const { area, centre } = parts.reduce((a, b) => (b.area > a.area ? b : a));
    return label(betterPlaces[name] ?? centre, { name, size: area });
  });
