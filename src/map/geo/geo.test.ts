/*
 * Checks the map geometry helpers together with the state lookup: which state holds a point, what
 * counts as a position, how boxes are made, padded and turned into a filter, and how areas join.
 * The numbers are small enough to work out by hand. The last test replaces the exception report
 * with a mock, so a broken coordinate can be checked without sending anything.
 */
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { stateForCoordinates } from '@/utils/usStates';
import {
  addPaddingToGeoBounds,
  type Bounds,
  convertBboxToFilter,
  convertMapBoxCoordsToRegion,
  distance,
  getBoundingBox,
  getCameraAnimationDuration,
  hasValidCoords,
  isPointInsidePolygon,
  type LngLat,
  regionUnion,
  stateIdsByName,
  states,
} from '.';

/**
 * Text that is no number makes the box calculation throw, and getBoundingBox answers with the box
 * of the whole country.
 */
const usBox = getBoundingBox({ lat: 'nowhere' });

test('a point belongs to the last state whose box holds it', () => {
  expect(states).toHaveLength(55);
  const idAt = (longitude: number, latitude: number) => stateForCoordinates({ latitude, longitude })?.id;
  expect(idAt(0, 0)).toBeUndefined();
  expect(idAt(-95, 39)).toBe('MO');
  expect(idAt(-109.0518 - 2.0045, 45.006)).toBe('WY');
  expect(idAt(-121.3, 44.06)).toBe('OR');
  expect(stateIdsByName['District Of Columbia']).toBe('DC');
  // Collects the states whose own point lies outside their own box, so a failure shows which ones
  // they are.
  const outside = states.filter(({ geometry, boundingBox: [[east, north], [west, south]] }) => {
    const [x, y] = geometry.coordinates;
    return x > east || x < west || y > north || y < south;
  });
  expect(outside).toEqual([]);
});

// One non-zero coordinate is enough. Text is cut to its whole part first, so "0.7" and "0.2" both
// count as 0.
test.each([
  [{ lat: '0.7', lon: '0.2' }, false],
  [{ lat: 45.5, lon: 0 }, true],
  [
    [
      [0, 0],
      [0, 3],
    ],
    true,
  ],
  [[0, 0], false],
  [{ coords: { latitude: 0, longitude: 0 } }, false],
  [{ latitude: 0, longitude: 10 }, true],
  [undefined, false],
])('%j is a position: %s', (position, expected) => {
  expect(hasValidCoords(position)).toBe(expected);
});

test('boxes around points', () => {
  expect(getBoundingBox([])).toEqual([[], []]);
  expect(convertBboxToFilter(getBoundingBox([]))).toBe('');
  expect(convertBboxToFilter(usBox)).toBe('-171.791110603,18.91619,-66.96466,71.3577635769');
  // A lat of 0 is falsy, so latitude 12 takes its place.
  expect(getBoundingBox({ lat: 0, latitude: 12, lon: '5' })).toEqual([
    [5, 12],
    [5, 12],
  ]);
  const [[east, north], [west, south]] = getBoundingBox({ lat: 44, lon: -121 }, 25);
  const miles = (to: LngLat) => distance([-121, 44], to, { units: 'miles' });
  const reach: LngLat[] = [
    [east, 44],
    [west, 44],
    [-121, north],
    [-121, south],
  ];
  // The margin is 25 * 1609 / 111195, about 0.36 degrees, and sideways about 0.51, taken at the
  // north edge. Along latitude 44 that reaches slightly beyond 25 miles, hence the tolerance.
  for (const side of reach) expect(Math.abs(miles(side) - 25)).toBeLessThan(0.5);
});

test('bounds grow and shrink by fractions of their size', () => {
  const bounds: Bounds = [
    [20, 50],
    [0, 40],
  ];
  expect(addPaddingToGeoBounds(bounds).flat()).toEqual([22, 51, -2, 39]);
  // The defaults of 0.1 hold only when the whole argument is left out; here vertical falls back to
  // 0.
  expect(addPaddingToGeoBounds(bounds, { horizontal: 0.5 }).flat()).toEqual([30, 50, -10, 40]);
  expect(addPaddingToGeoBounds(bounds, { horizontal: -0.04, vertical: -0.05 }).flat()).toEqual([
    19.2, 49.5, 0.8, 40.5,
  ]);
});

test('overlapping areas join, others stay apart', () => {
  const box = (x: number) =>
    convertMapBoxCoordsToRegion([
      [x + 2, 2],
      [x, 0],
    ]);
  expect(regionUnion([box(0)])).toEqual([box(0)]);
  expect(regionUnion([box(0), box(1)])).toHaveLength(1);
  const apart = regionUnion([box(0), box(5)]);
  expect(apart).toHaveLength(2);
  for (const ring of apart ?? []) expect(ring[0]).toEqual(ring.at(-1));
  // Four corners without the closing one: the ring is closed inside, and the text "1" becomes a
  // number.
  expect(isPointInsidePolygon(['1', 1], box(0).slice(0, 4))).toBe(true);
  expect(isPointInsidePolygon([3, 1], box(0))).toBe(false);
});

test('a broken coordinate is reported and gives no distance', () => {
  const report = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  expect(distance([Number.NaN, 1], undefined as unknown as LngLat)).toBe(0);
  expect(report).toHaveBeenCalledWith('invalid_coordinates', expect.anything(), expect.anything());
  expect(getCameraAnimationDuration([0, 0], [0, 0])).toBe(0);
  expect(getCameraAnimationDuration([0, 0])).toBe(1000);
  // The point lies about 20 miles away, and log10(20 / 2) is 1, which makes 1000 ms.
  expect(getCameraAnimationDuration([0, 0], [0, 20 / 69.0934])).toBeCloseTo(1000, 0);
});
