import type { Trip } from '@/store/models/resources';
import { sortTrips } from './sortTrips';

const trip = (id: string, name: string | null | undefined, year: number): Trip => ({
  id,
  type: 'trips',
  name,
  createdAt: `${year}-05-01T08:00:00.000Z`,
});
const trips = [
  trip('newest', 'ash', 2026),
  trip('unnamed', null, 2025),
  trip('Zion', 'Zion', 2024),
  trip('unnamed too', undefined, 2023),
  trip('oldest', 'ash', 2022),
];

test.each([
  ['newToOld', ['newest', 'unnamed', 'Zion', 'unnamed too', 'oldest']],
  ['oldToNew', ['oldest', 'unnamed too', 'Zion', 'unnamed', 'newest']],
  ['name', ['Zion', 'newest', 'oldest', 'unnamed', 'unnamed too']],
  ['nameReverse', ['unnamed', 'unnamed too', 'newest', 'oldest', 'Zion']],
  ['of another version', ['oldest', 'unnamed too', 'Zion', 'unnamed', 'newest']],
])('%s', (sortKey, ids) => {
  expect(sortTrips(trips, sortKey).map(({ id }) => id)).toEqual(ids);
});
