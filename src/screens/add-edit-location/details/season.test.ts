import { buildSeasonAttribute, fitDayToMonth, getDayOptions, getMonthDay } from './season';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 4, 1) }));
afterEach(() => jest.useRealTimers());

test.each([
  [{ month: '12', day: '31' }, '--12-31', ['12', '31']],
  [{ month: '12' }, '', [undefined, undefined]],
  [{ month: '', day: '' }, '', [undefined, undefined]],
])('a season of %j is stored as "%s"', (chosen, stored, read) => {
  expect(buildSeasonAttribute(chosen)).toBe(stored);
  expect(getMonthDay(stored)).toEqual(read);
});

test('offers the days of the month, this year', () => {
  const count = (month?: string) => getDayOptions(month).length;
  expect([count(), count('02'), count('04')]).toEqual([31, 28, 30]);
  expect(getDayOptions('04')[0]).toEqual({ id: '01', name: '1' });
  jest.setSystemTime(new Date(2028, 4, 1));
  expect(count('02')).toBe(29);
});

test.each([
  ['31', '02', '28'],
  ['31', '04', '30'],
  ['05', '02', '05'],
  [undefined, '02', undefined],
  ['', '02', ''],
])('day %s in month %s becomes %s', (day, month, expected) => {
  expect(fitDayToMonth(day, month)).toBe(expected);
});
