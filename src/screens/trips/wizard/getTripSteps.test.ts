import { setPath } from '@/components/form/paths';
import { validate } from '@/components/form/validation/validate';
import { getTripSteps } from './getTripSteps';

const getTitles = (recommendStops: boolean) => getTripSteps({ recommendStops }).map(({ title }) => title);

test('a blank trip asks nothing about recommendations', () => {
  const blank = ['Trip Type', 'Trip Shape', 'Vehicle Details', 'Trip Options', 'Trip Name'];
  const extra = ['Trip Distance Type', 'Trip Distance', 'Trip Price'];
  expect(getTitles(false)).toEqual(blank);
  expect(getTitles(true)).toEqual([...blank.slice(0, 2), ...extra, ...blank.slice(2)]);
});

const hours = 'trip.targetDriveTime';
const miles = 'trip.targetDistanceMiles';
const mpg = 'vehicle.mpg';
const hourBounds = 'Hours must be between 1 and 12.';
const mileBounds = 'Miles must be between 40 and 999.';
const mpgBounds = 'Average MPG must be between 0 and 200.';
const place = { id: '1', name: 'Bend' };

const cases: [title: string, choices: object, id: string, value: unknown, messages?: string[]][] = [
  ['Trip Shape', {}, 'waypoint.start', null, ['Start Location is required.']],
  ['Trip Shape', {}, 'waypoint.destination', null, ['Destination is required.']],
  ['Trip Shape', {}, 'waypoints', []],
  ['Trip Shape', { roundTrip: true }, 'waypoint.destination', null],
  [
    'Trip Shape',
    { roundTrip: true },
    'waypoints',
    [null, undefined],
    ['At least 1 waypoint is required for round trips'],
  ],
  ['Trip Shape', { roundTrip: true }, 'waypoints', [null, place]],
  ['Trip Distance', {}, hours, '12'],
  ['Trip Distance', {}, hours, '13', [hourBounds]],
  ['Trip Distance', {}, hours, '0', [hourBounds]],
  ['Trip Distance', {}, hours, '2.5', [hourBounds]],
  ['Trip Distance', {}, hours, 'two', [hourBounds]],
  ['Trip Distance', {}, hours, '', ['Drive Hours is required.', hourBounds]],
  ['Trip Distance', {}, hours, null, ['Drive Hours is required.']],
  ['Trip Distance', { distanceMode: true }, hours, null],
  ['Trip Distance', { distanceMode: true }, miles, null, ['Drive Miles is required.']],
  ['Trip Distance', { distanceMode: true }, miles, '40'],
  ['Trip Distance', { distanceMode: true }, miles, '999'],
  ['Trip Distance', { distanceMode: true }, miles, '39.5', [mileBounds]],
  ['Trip Distance', { distanceMode: true }, miles, '1000', [mileBounds]],
  ['Vehicle Details', {}, mpg, '0.5'],
  ['Vehicle Details', {}, mpg, 200],
  ['Vehicle Details', {}, mpg, '0', [mpgBounds]],
  ['Vehicle Details', {}, mpg, '200.5', [mpgBounds]],
  ['Vehicle Details', {}, mpg, null, ["Average MPG can't be blank."]],
  ['Trip Name', {}, 'trip.name', '  ', ["Trip Name can't be blank."]],
];

// Each row in full: in the place of a missing value the test would be given a callback.
const rows = cases.map(
  ([title, choices, id, value, messages]) => [title, choices, id, value, messages] as const,
);

test.each(rows)('%s %j: %s %j', (title, choices, id, value, messages) => {
  const step = getTripSteps({ recommendStops: true, ...choices }).find((entry) => entry.title === title);
  expect(validate(setPath({}, id, value), step?.validations)?.[id]).toEqual(messages);
});
