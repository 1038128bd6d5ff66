import { processSeasonDates } from './processSeasonDates';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-12-17', '--05-01', '--10-15', 'May 01, 2027 - October 15, 2027'],
  ['2026-12-17', '--11-01', '--03-31', 'November 01, 2026 - March 31, 2027'],
  ['2026-10-14', '--05-01', '--10-15', 'May 01, 2026 - October 15, 2026'],
  ['2026-10-15', '--05-01', '--10-15', 'May 01, 2027 - October 15, 2027'],
  ['2027-06-01', '--06-31', '--02-30', 'June 30, 2027 - February 29, 2028'],
  ['2026-06-01', '--05-01', '--02-29', 'May 01, 2026 - February 28, 2027'],
  ['2026-06-01', '--01-01', '--12-31', null],
  ['2026-06-01', '--13-01', '--12-31', null],
  ['2026-06-01', '--05-00', '--10-15', null],
  ['2026-06-01', '05-01', '--10-15', null],
  ['2026-06-01', '--05-01', null, null],
])('on %s a season from %s to %s shows %s', (today, start, end, expected) => {
  const [year, month, day] = today.split('-').map(Number);
  jest.useFakeTimers({ now: new Date(year, month - 1, day, 9) });
  const season = processSeasonDates(start, end);
  expect(season && `${season.seasonStartDate} - ${season.seasonEndDate}`).toBe(expected);
});
