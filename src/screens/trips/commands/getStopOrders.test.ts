import { DESTINATION_ORDER } from '../constants';
import type { TripPlace } from '../types';
import { getStopOrders } from './getStopOrders';

const NEW = { type: 'place' };
const at = (order: number) => ({ type: 'waypoints', order }) as TripPlace;
const toPlaces = (list: (number | 'new')[]) => list.map((order) => (order === 'new' ? NEW : at(order)));
const END = DESTINATION_ORDER;

test.each<{ list: (number | 'new')[]; orders: number[] }>([
  { list: [0, 'new', 'new', 'new'], orders: [0, 1, 2, 3] },
  { list: [0, 300, 'new'], orders: [0, 300, 399] },
  { list: [0, 300, 'new', 'new', END], orders: [0, 300, 399, 498, END] },
  { list: [0, 1, 'new', 3], orders: [0, 1, 2, 3] },
  { list: [0, 'new', 2, 3], orders: [0, 1, 2, 3] },
  { list: [0, 100, 'new', 'new', 200], orders: [0, 100, 133, 166, 200] },
  { list: [0, 100, 'new', 'new', 1000], orders: [0, 100, 199, 298, 1000] },
  // The first start and the first destination were deleted.
  { list: [100, 'new', 150], orders: [100, 125, 150] },
  { list: [100, 150, 'new', 200], orders: [100, 150, 175, 200] },
  // There is no room left, or there never was an order.
  { list: [0, 1, 'new', 2, END], orders: [0, 100, 200, 300, END] },
  { list: [0, 5, 5, 5], orders: [0, 100, 200, 300] },
])('stops keep their sequence: $list', ({ list, orders }) => {
  expect(getStopOrders(toPlaces(list))).toEqual(orders);
});
