import type { TripStop } from '../types';
import { getStopPlace } from './getStopPlace';

test.each([
  ['a city in capitals', 'campground', { city: 'CRATER  LAKE', region: 'OR' }, 'Crater Lake, OR'],
  ['a city alone', 'campground', { city: 'bend' }, 'Bend, '],
  ['no city', 'fuel_station', { region: 'OR', regionName: 'Oregon' }, 'Oregon'],
  ['a region alone', 'campground', { region: 'OR' }, 'OR'],
  ['a place', 'place', { city: 'Bend', region: 'OR' }, undefined],
  ['no subject', 'other', undefined, undefined],
])('%s', (_, waypointType, subject, shown) => {
  expect(getStopPlace({ waypointType, meta: { subject } } as TripStop)).toBe(shown);
});
