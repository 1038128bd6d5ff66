import { format } from 'date-fns/format';

/** The twelve months; the ids are what a review stores. */
export const months = Array.from({ length: 12 }, (_, monthIndex) => {
  const date = new Date(2000, monthIndex, 1);
  return {
    name: format(date, 'MMMM'),
    abbr: format(date, 'MMM'),
    id: String(monthIndex + 1).padStart(2, '0'),
    monthIndex,
  };
});

/** The server numbers the months from 1 and without a leading zero. */
export const toMonthId = (month: unknown): string | undefined =>
  months.find(({ monthIndex }) => monthIndex + 1 === Number(month))?.id;
