import type { TripStop } from '../types';
import { getStopRows } from './getStopRows';

const a = { id: 'a', order: 0, waypointType: 'place' } as TripStop;
const fuel = { id: 'f', order: 5, waypointType: 'fuel_station' } as TripStop;
const b = { id: 'b', order: 9, waypointType: 'campground' } as TripStop;

const read = (stops: TripStop[], isRoundTrip: boolean) =>
  getStopRows(stops, isRoundTrip).map(
    ({ key, index, isDestination }) => `${key} ${index ?? '-'}${isDestination ? ' end' : ''}`,
  );

test.each([
  ['there', [a, fuel, b], false, ['waypoint-a 0', 'waypoint-f -', 'waypoint-b 1 end']],
  ['there and back', [a, b], true, ['waypoint-a 0', 'waypoint-b 1', 'waypoint-a-round 2 end']],
  ['nowhere', [], true, []],
])('the rows of a trip %s', (_way, stops, isRoundTrip, rows) => {
  expect(read(stops, isRoundTrip)).toEqual(rows);
});
