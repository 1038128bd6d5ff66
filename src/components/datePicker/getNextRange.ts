/** Calendar dates as text; a cleared departure is the empty text. */
export interface DateRange {
  startDate?: string | null;
  endDate?: string | null;
}

/** The stay after a tap on a day. Dates in this form compare as texts, whatever the time zone. */
export function getNextRange({ startDate, endDate }: DateRange, tappedDay: string) {
  const completesRange = startDate && !endDate && tappedDay > startDate;
  return completesRange ? { startDate, endDate: tappedDay } : { startDate: tappedDay, endDate: '' };
}
