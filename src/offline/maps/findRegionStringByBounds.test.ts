import type { Bounds } from '@/map/geo/types';
import { findRegionStringByBounds } from './findRegionStringByBounds';

test.each<[string, Bounds]>([
  [
    'Oregon',
    [
      [-120.5, 44.5],
      [-121.5, 43.5],
    ],
  ],
  [
    'Oregon',
    [
      [-121.5, 43.5],
      [-120.5, 44.5],
    ],
  ],
  [
    'Idaho and Oregon',
    [
      [-116, 44],
      [-118, 43],
    ],
  ],
  // Where four states meet.
  [
    'Arizona, Colorado, New Mexico and Utah',
    [
      [-108.5, 37.5],
      [-109.5, 36.4],
    ],
  ],
  [
    'Hawaii',
    [
      [-155.3, 19.8],
      [-155.7, 19.4],
    ],
  ],
  [
    'Unnamed',
    [
      [-130, 40],
      [-131, 39],
    ],
  ],
])('%s', (name, bounds) => expect(findRegionStringByBounds(bounds)).toBe(name));
