import type { AvailabilityScan } from '../quarvelAlertsSlice';

/** The sections of the list. Alerts that have expired are in none. */
export function groupScans(scans: AvailabilityScan[] = []) {
  const withStatus = (status: string) => scans.filter(({ attributes }) => attributes.status === status);
  return { active: withStatus('active'), inactive: [...withStatus('errored'), ...withStatus('inactive')] };
}
