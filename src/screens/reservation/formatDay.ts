import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

const DAY_LENGTH = 'yyyy-MM-dd'.length;

/** A day of the calendar, whatever the time zone; nothing when there is none. */
export function formatDay(date: unknown, pattern: string): string | undefined {
  const day = parseISO(String(date ?? '').slice(0, DAY_LENGTH));
  return Number.isNaN(day.getTime()) ? undefined : format(day, pattern);
}

export const formatStay = (startDate: unknown, endDate: unknown, pattern: string): string =>
  [startDate, endDate]
    .map((date) => formatDay(date, pattern))
    .filter(Boolean)
    .join(' - ');
