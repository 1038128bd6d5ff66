import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import range from 'lodash/range';

const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const twoDigits = (number: number) => String(number).padStart(2, '0');

export const months = monthNames.map((name, monthIndex) => ({
  name,
  abbr: name.slice(0, 3),
  id: twoDigits(monthIndex + 1),
  monthIndex,
}));

/** The day of the year as places store it, such as --12-31; empty until both are chosen. */
export const buildSeasonAttribute = ({ month, day }: { month?: unknown; day?: unknown }): string =>
  month && day ? `--${month}-${day}` : '';

export function getMonthDay(text?: string | null): [month?: string, day?: string] {
  const [, month, day] = text?.match(/--(\d+)-(\d+)/) ?? [];
  return [month, day];
}

const countDays = (month: unknown) =>
  month ? getDaysInMonth(new Date(new Date().getFullYear(), Number(month) - 1)) : 31;

/** The days of a month ("02") in this year, 31 while none is chosen. */
export const getDayOptions = (month: unknown) =>
  range(1, countDays(month) + 1).map((day) => ({ id: twoDigits(day), name: String(day) }));

/** The day that a newly chosen month keeps of the day chosen before: its last one when it is shorter. */
export const fitDayToMonth = (day: unknown, month: unknown) =>
  day && Number(day) > countDays(month) ? twoDigits(countDays(month)) : day;
