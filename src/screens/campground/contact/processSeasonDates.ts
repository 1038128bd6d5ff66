import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { seasonDateRegex } from '@/components/form/validation/patterns';

type SeasonValue = string | null | undefined;

/** The two digits of month and day of a value such as --05-01. */
export const getMonthDay = (value: SeasonValue): string[] => value?.match(/\d{2}/g) ?? [];

export const openAllYear = (seasonStart: SeasonValue, seasonEnd: SeasonValue) =>
  seasonStart === '--01-01' && seasonEnd === '--12-31';

const isInCalendar = (value: SeasonValue) => {
  const [month, day] = getMonthDay(value).map(Number);
  return month >= 1 && month <= 12 && day >= 1 && day <= 31;
};

/** A day that the month lacks that year is its last one. */
function toDate(value: SeasonValue, year: number) {
  const [month, day] = getMonthDay(value).map(Number);
  const lastDay = getDaysInMonth(new Date(year, month - 1));
  return new Date(year, month - 1, Math.min(day, lastDay));
}

const toText = (date: Date) => format(date, 'MMMM dd, yyyy');

/** When the season opens and closes that ends next; nothing for places without one. */
export function processSeasonDates(seasonStart: SeasonValue, seasonEnd: SeasonValue) {
  const isSeason = [seasonStart, seasonEnd].every(
    (value) => value && seasonDateRegex.test(value) && isInCalendar(value),
  );
  if (!isSeason || openAllYear(seasonStart, seasonEnd)) return null;
  const now = new Date();
  const endThisYear = toDate(seasonEnd, now.getFullYear());
  const end = endThisYear < now ? toDate(seasonEnd, now.getFullYear() + 1) : endThisYear;
  const startThatYear = toDate(seasonStart, end.getFullYear());
  const start = startThatYear > end ? toDate(seasonStart, end.getFullYear() - 1) : startThatYear;
  return { seasonStartDate: toText(start), seasonEndDate: toText(end) };
}
