/*
 * Checks the amenity tables for each kind of place, by size and by some of their names. Adding or
 * removing an amenity, or changing its kinds, alters these counts.
 */
import type { LocationMode } from '../locationTypeOptions';
import { amenitiesByLocationType, vehicleAmenitiesByLocationType } from './locationAmenities';

const names = (rows: { name: string }[]) => rows.map(({ name }) => name);

// The three established kinds share one group, hence equal counts. Each row holds the kind, its
// amenities and its vehicle features.
test.each<[LocationMode, number, number]>([
  ['public', 14, 11],
  ['private', 14, 11],
  ['rv_park', 14, 11],
  ['dispersed', 5, 1],
  ['overnight_parking', 12, 3],
  ['dump', 11, 3],
  ['water', 12, 3],
])('%s can have %i amenities and %i features for vehicles', (mode, amenities, vehicles) => {
  expect(amenitiesByLocationType[mode]).toHaveLength(amenities);
  expect(vehicleAmenitiesByLocationType[mode]).toHaveLength(vehicles);
});

test('a place is asked only for what its kind can have', () => {
  // Compares the order too, which is that of the full list.
  expect(names(amenitiesByLocationType.dispersed)).toEqual([
    'Drinking Water',
    'Fires Allowed',
    'Picnic Tables',
    'Toilets',
    'Trash',
  ]);
  // Faucets lead the list for water because they are declared first.
  expect(names(amenitiesByLocationType.water).slice(0, 2)).toEqual([
    'Threaded Faucets',
    'Un-threaded Faucets',
  ]);
  expect(names(amenitiesByLocationType.dump)).toContain('Rinsing Water');
});
