import type { Trip } from '@/store/models/resources';
import type { TripStop } from '../types';
import { getSettingsValues } from './getSettingsValues';
import { getRouteOptionsSummary, getVehicleSummary } from './summaries';

const stops = ['1', '2', '3', '4'].map((id) => ({ id, type: 'waypoints' }) as TripStop);
const ids = (places: ({ id?: string } | null | undefined)[]) => places.map((place) => place?.id);

test.each([
  ['one way', false, 4, '4', ['2', '3']],
  ['round trip', true, 4, undefined, ['2', '3', '4']],
  ['round trip with one stop', true, 2, undefined, ['2']],
])('the stops of a %s', (_, roundTrip, count, destination, onTheWay) => {
  const trip = { id: '7', type: 'trips', roundTrip } as Trip;
  const { waypoint, waypoints } = getSettingsValues(trip, stops.slice(0, count));
  expect(ids([waypoint.start, waypoint.destination])).toEqual(['1', destination]);
  expect(ids(waypoints)).toEqual(onTheWay);
});

test('the drive time is edited in hours, and left alone when the trip has none', () => {
  const getTrip = (targetDriveTime?: number) =>
    getSettingsValues({ id: '7', type: 'trips', targetDriveTime } as Trip, stops).trip;
  expect(getTrip(180).targetDriveTime).toBe(3);
  expect(getTrip()).not.toHaveProperty('targetDriveTime');
});

test.each([
  [{ vehicleType: 'car', trailer: false, fuelType: 'regular' }, 'Car, No Trailer, Regular'],
  [{ vehicleType: 'rv', trailer: true }, 'Rv, Trailer'],
  [undefined, undefined],
])('the summary of vehicle %j', (vehicle, summary) => {
  expect(getVehicleSummary(vehicle)).toBe(summary);
});

test.each([
  [['avoidHighways', 'avoidToll'], 'Avoid Highways, Avoid Toll'],
  ['avoidToll,avoidFerries', 'Avoid Toll, Avoid Ferries'],
  [[], undefined],
  [null, undefined],
])('the summary of route options %j', (constraints, summary) => {
  expect(getRouteOptionsSummary(constraints)).toBe(summary);
});
