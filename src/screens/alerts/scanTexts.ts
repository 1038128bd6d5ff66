import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { PlanAttributes, QuarvelAlertPlan } from './quarvelAlertsSlice';

function formatDate(text: string | undefined, pattern: string): string {
  // Without a time it is a day of the device's own calendar.
  const date = parseISO(text ?? '');
  return isValid(date) ? format(date, pattern) : '';
}

export const formatScanDay = (day?: string) => formatDate(day, 'MMMM dd, yyyy');
export const formatScanMoment = (moment?: string) => formatDate(moment, 'MMMM dd, yyyy, h:mm a');

/** How often a plan looks for free sites, and how far ahead. */
export function getScanDetailsText(
  { frequencyMinutes, maxMonthsAhead }: Pick<PlanAttributes, 'frequencyMinutes' | 'maxMonthsAhead'>,
  short = false,
): string {
  const schedule = `Scans every ${frequencyMinutes} min`;
  return short
    ? schedule
    : `${schedule} up to ${maxMonthsAhead} ${maxMonthsAhead === 1 ? 'month' : 'months'}`;
}

export const getShortSchedule = (plan?: QuarvelAlertPlan) =>
  plan?.attributes ? getScanDetailsText(plan.attributes, true) : '';

export const getSingleUseName = (plan?: QuarvelAlertPlan) =>
  ['Single-Use', plan?.attributes?.name, 'Quarvel Alert'].filter(Boolean).join(' ');
