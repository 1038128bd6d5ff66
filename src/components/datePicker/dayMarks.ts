import type { DateRange } from './getNextRange';

export type DayMark = 'free' | 'disabled' | 'single' | 'first' | 'middle' | 'last';

interface DayLimits extends DateRange {
  /** The first day that can be chosen. */
  minDate: string;
  blockedDates: string[];
}

/** How a day is drawn. Blocked days inside the stay belong to it. */
export function getDayMark(day: string, { startDate, endDate, minDate, blockedDates }: DayLimits): DayMark {
  if (startDate && day === startDate) return endDate ? 'first' : 'single';
  if (startDate && endDate && day > startDate && day <= endDate) return day === endDate ? 'last' : 'middle';
  return day < minDate || blockedDates.includes(day) ? 'disabled' : 'free';
}
