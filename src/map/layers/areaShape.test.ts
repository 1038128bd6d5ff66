import type { Bounds } from '../geo/types';
import { areaShape } from './areaShape';

/** A box from its south-west corner. */
const box = (west: number, south: number, width = 1, height = width): Bounds => [
  [west + width, south + height],
  [west, south],
];

test.each<[string, Bounds[], number[]]>([
  ['one area', [box(0, 0)], [1]],
  ['two areas apart', [box(0, 0), box(5, 0)], [1, 1]],
  ['two that overlap', [box(0, 0, 2), box(1, 1, 2)], [1]],
  ['four that leave a hole', [box(0, 0, 5, 1), box(0, 4, 5, 1), box(0, 0, 1, 5), box(4, 0, 1, 5)], [2]],
  [
    'a fifth inside the hole',
    [box(0, 0, 5, 1), box(0, 4, 5, 1), box(0, 0, 1, 5), box(4, 0, 1, 5), box(2, 2)],
    [1, 2],
  ],
])('%s', (_, boxes, ringsOfPolygons) => {
  const polygons = areaShape(boxes)?.coordinates.map((rings) => rings.length);
  expect(polygons?.sort()).toEqual(ringsOfPolygons);
});

test('no area, no shape', () => expect(areaShape([])).toBeUndefined());
