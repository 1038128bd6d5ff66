import type { Bounds } from '@/map/geo/types';
import type { FuelStation } from '@/store/models/resources';
import type { TripStop } from '../types';
import { getStopBounds } from './getStopBounds';
import { getFuelFeatures, getIconSize, getStopFeatures } from './stopFeatures';

const stop = (id: string, waypointType: string, longitude: number | null = -110, latitude = 40) =>
  ({ id, waypointType, longitude, latitude }) as TripStop;
const start = stop('1', 'place');
const fuel = stop('2', 'fuel_station');
const camp = stop('3', 'campground');
const end = stop('4', 'place');

test('stops are numbered past fuel and the destination', () => {
  const { features } = getStopFeatures([start, fuel, camp, end], false, { id: '3', type: 'waypoints' });
  expect(
    features.map(({ properties }) => [properties?.icon, properties?.textField, properties?.sortKey]),
  ).toEqual([
    ['icon_pin_number', '1', 1],
    ['icon_pin_gas', '', -1],
    ['icon_pin_number_active', '2', 1000],
    ['icon_pin_destination', '', 4],
  ]);
});

test('a round trip ends with a number pin, and a fuel station with a stop’s id selects no stop', () => {
  const selection = { id: '4', type: 'fuelStations' };
  const [, last] = getStopFeatures([start, end], true, selection).features;
  expect(last.properties).toMatchObject({ icon: 'icon_pin_number', isLast: true, isSelected: false });
});

test('a stop without a position has no pin but keeps its number', () => {
  const { features } = getStopFeatures([start, stop('9', 'place', null), camp, end]);
  expect(features.map(({ id, properties }) => [id, properties?.textField])).toEqual([
    ['1', '1'],
    ['3', '3'],
    ['4', ''],
  ]);
});

test.each([
  [true, false, false, 0.75],
  [true, true, true, 0.65],
  [false, true, false, 0.75],
  [false, true, true, 0.85],
  [false, false, false, 1.5],
  [false, false, true, 0.6],
])('Android: fuel %s, last %s, selected %s', (isFuel, isLast, isSelected, size) => {
  expect(getIconSize({ isFuel, isLast, isSelected }, true)).toBe(size);
  expect(getIconSize({ isFuel, isLast, isSelected }, false)).toBe(1);
});

test('the selected fuel station stands out, and texts become positions', () => {
  const stations = [
    { id: 7, name: 'Pump', latitude: '40.5', longitude: '-110' },
    { id: 8, name: 'Tank', latitude: 41, longitude: -111, bigRig: true },
  ] as unknown as FuelStation[];
  const { features } = getFuelFeatures(stations, '7');
  expect(features.map(({ properties }) => properties?.icon)).toEqual(['fuel-marker-active', 'fuel-marker']);
  expect(features[0].geometry.coordinates).toEqual([-110, 40.5]);
  expect(features.map(({ properties }) => properties?.bigRig)).toEqual([false, true]);
});

test('the area of a trip holds all stops, has room around a single one, and is none without stops', () => {
  expect(getStopBounds([])).toBeUndefined();
  expect(getStopBounds([start, stop('5', 'place', -112, 42)])).toEqual([
    [-110, 42],
    [-112, 40],
  ]);
  const [[east, north], [west, south]] = getStopBounds([start]) as Bounds;
  expect(north - south).toBeGreaterThan(0.2);
  expect(east - west).toBeGreaterThan(0.2);
});
