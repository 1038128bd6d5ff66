import { getContestYear } from './useReviewContestYear';

test.each([
  [new Date(2026, 11, 20), 2026],
  [new Date(2026, 11, 21), 2027],
  [new Date(2026, 11, 31), 2027],
  [new Date(2027, 0, 25), 2027],
  [new Date(2027, 10, 30), 2027],
])('%s belongs to the giveaway of %s', (date, year) => expect(getContestYear(date)).toBe(year));
