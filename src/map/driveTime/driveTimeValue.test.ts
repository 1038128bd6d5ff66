/*
 * Pins down how drive durations are rounded and labelled and which filter values fail to parse.
 */
import { extractDriveTimeLabel, getDriveTimeValue, parseDriveTime } from './driveTimeValue';

test.each([
  [0, undefined],
  [600, '30m'],
  [2699, '30m'],
  [2700, '1h'],
  [4500, '1.5h'],
  [18_000, '5h'],
  [18_001, 'any'],
])('a drive of %d seconds is offered as %s', (seconds, value) => {
  // Rounds to the nearest half hour, with 30m as the least: 2699 s are just under 1.5 half hours
  // and give 30m, while 2700 s are exactly 1.5 and give 1h.
  expect(getDriveTimeValue(seconds)).toBe(value);
});

test('a drive time is named by its option', () => {
  const options = [{ value: '1h', displayName: '1 hour' }];
  // Only the part after the last comma picks the option.
  expect(extractDriveTimeLabel('-105.1,39.7,1h', options)).toBe('1 hour');
  expect(extractDriveTimeLabel(undefined, [{ value: 'any', displayName: 'No limit' }])).toBe('No limit');
  expect(extractDriveTimeLabel('any', options)).toBe('any driving time');
});

test.each(['any', '', undefined, 'here,there,1h', '0,39.7,1h', '-105.1,39.7'])('%j has no reach', (value) => {
  expect(parseDriveTime(value)).toBeUndefined();
});
