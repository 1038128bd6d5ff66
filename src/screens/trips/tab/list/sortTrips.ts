import orderBy from 'lodash/orderBy';
import type { Trip } from '@/store/models/resources';

/** Equal ones stay in the order that they come in. A trip without a name stands behind all names. */
export function sortTrips(trips: Trip[], sortKey: string): Trip[] {
  const field = sortKey.includes('name') ? 'name' : 'createdAt';
  const direction = sortKey === 'newToOld' || sortKey === 'nameReverse' ? 'desc' : 'asc';
  return orderBy(trips, [({ [field]: value }) => value ?? undefined], [direction]);
}
