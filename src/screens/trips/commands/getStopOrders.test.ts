import type { TripPlace } from '../types';
import { getStopOrders } from './getStopOrders';

const NEW = { type: 'place' };
const at = (order: number) => ({ type: 'waypoints', order }) as TripPlace;
const toPlaces = (list: (number | 'new')[]) => list.map((order) => (order === 'new' ? NEW : at(order)));

test.each<{ list: (number | 'new')[]; orders: number[]; destination?: number }>([
  { list: ['new', 'new', 'new'], orders: [1, 2, 3] },
  { list: [300, 'new'], orders: [300, 399] },
  { list: [300, 'new', 'new'], orders: [300, 399, 498] },
  { list: [1, 'new', 3], orders: [1, 2, 3] },
  { list: ['new', 2, 3], orders: [1, 2, 3] },
  { list: [100, 'new', 'new', 200], orders: [100, 133, 166, 200] },
  { list: [100, 'new', 'new', 1000], orders: [100, 199, 298, 1000] },
  { list: [150, 'new'], orders: [150, 175], destination: 200 },
])('stops keep their sequence: $list', ({ list, orders, destination }) => {
  expect(getStopOrders(toPlaces(list), destination)).toEqual(orders);
});
