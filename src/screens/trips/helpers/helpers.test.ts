/*
 * Checks the small helpers of the trip screens against tables of input and output: drive time
 * texts, the address of the route picture, the pin of a stop, the match of a campground and the
 * decoding of a route. The drive time functions are named like hooks but call no React hook
 * inside, which is why they run here without a renderer.
 */
import { buildSettings } from '@/utils/buildSettings';
import { decodeRoute } from './decodeRoute';
import { useConvertDriveTime, useGetDriveTimeString, useGetShortDriveTimeString } from './driveTime';
import { findCampgroundStop } from './findCampgroundStop';
import { pinIcon } from './pinIcon';
import { previewImageURL } from './previewImageURL';

// The rows sit on the borders: 0 is no time at all, 0.5 is a time whose minutes floor to 0, 60 is
// where hours begin, and 90.7 loses its fraction.
test.each([
  [undefined, null, null],
  [0, null, null],
  [0.5, '00 minutes', ''],
  [1, '01 minute', '1 min'],
  [45, '45 minutes', '45 min'],
  [60, '1:00 hour', '1 h '],
  [90.7, '1:30 hour', '1 h 30 min'],
  [813, '13:33 hours', '13 h 33 min'],
])('a drive of %s minutes', (minutes, long, short) => {
  expect(useGetDriveTimeString(minutes)).toBe(long);
  expect(useGetShortDriveTimeString(minutes)).toBe(short);
  expect(useConvertDriveTime(minutes) === null).toBe(long === null);
});

test('the picture of a route', () => {
  // Holds the clock still, as the address contains the current time and would differ on each run.
  jest.spyOn(Date, 'now').mockReturnValue(17);
  const size = { width: 326.25, height: 200 };
  expect(previewImageURL('5', 'OK', size, 'http://api')).toBe(
    'http://api/trips/static-image?ts=17&trip=5&width=326.25&height=200&double_size=1&',
  );
  // A width and height of 0 are left out of the address, and the base comes from the build
  // settings.
  expect(previewImageURL('5', 'OK', { width: 0, height: 0 }, '')).toBe(
    `${buildSettings.API_URL}/trips/static-image?ts=17&trip=5&double_size=1&`,
  );
  // A route that isn't 'OK' yet has no picture, even with a size and a base at hand.
  expect(previewImageURL('5', 'PENDING', size, 'http://api')).toBe('');
});

// Both spellings of the fuel type become the same word in camelCase. Fuel is checked before the
// last stop: the first row is the last stop of a one-way trip and still gets pinGas.
test.each([
  ['fuel_station', false, true, 'pinGas'],
  ['fuel-station', true, false, 'pinGas'],
  ['campground', true, true, 'pinNumber'],
  ['campground', false, true, 'pinDestination'],
  [undefined, false, false, 'pinNumber'],
])('a stop of type %s, on a round trip: %s, the last one: %s, has the pin %s', (type, round, last, pin) => {
  expect(pinIcon(type, round, last)).toBe(pin);
});

test('a campground is found among the stops by any of its records, and never a place of another kind', () => {
  // All three share the subject id 12, so index 2 can come out only if the type of the stop is
  // checked as well.
  const stops = [
    { waypointType: 'fuel_station', subjectId: '12' },
    { waypointType: 'place', subjectId: '12' },
    { waypointType: 'campground', subjectId: '12' },
  ];
  const find = (place: Parameters<typeof findCampgroundStop>[1]) =>
    stops.indexOf(findCampgroundStop(stops, place) as never);
  expect(find({ type: 'campgrounds', id: '12' })).toBe(2);
  // The record's own id is 900, yet it matches through its locationId. That one is the number 12
  // and the stop's is the string '12', which is why isStopAt compares them as strings.
  expect(find({ type: 'locationSearchResults', id: '900', locationId: 12, locationType: 'campground' })).toBe(
    2,
  );
  expect(find({ type: 'locationSearchResults', id: '12', locationId: 900 })).toBe(-1);
  expect(find({ type: 'locationSearchResults', id: '1', locationId: 12, locationType: 'dump_station' })).toBe(
    -1,
  );
  expect(find({ type: 'waterStations', id: '12' })).toBe(-1);
  expect(find({ type: 'fuelStations', id: '12' })).toBe(-1);
});

test('a route is read as longitude and latitude, without what lacks one', () => {
  // The polyline library gives latitude first; the expected pairs are already swapped.
  expect(decodeRoute('_p~iF~ps|U_ulLnnqC')).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
  ]);
  expect(decodeRoute('??_p~iF~ps|U')).toEqual([[-120.2, 38.5]]);
  expect(decodeRoute(null)).toEqual([]);
});
