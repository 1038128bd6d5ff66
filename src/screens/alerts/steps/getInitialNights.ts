import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import type { AvailabilityScan } from '../quarvelAlertsSlice';
import type { SelectedDates } from '../wizard/WizardParams';

/** The nights that the step starts with, as text: those of an alert, else those of a stay. */
export function getInitialNights(scan?: AvailabilityScan, dates?: SelectedDates): string | undefined {
  const { minimumNights } = scan?.attributes ?? {};
  if (minimumNights) return String(minimumNights);
  if (!dates?.startDate || !dates.endDate) return undefined;
  const nights = differenceInCalendarDays(parseISO(dates.endDate), parseISO(dates.startDate));
  return nights > 0 ? String(nights) : undefined;
}
