import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import pluralize from 'pluralize';
import type { CampgroundNetworkConnectivity } from '@/store/models/resources';

export type CellService = Record<string, CampgroundNetworkConnectivity>;

export const CONNECTIVITY_CARRIERS = [
  { id: 'tmobile', label: 'T-Mobile', order: 1 },
  { id: 'verizon', label: 'Verizon', order: 2 },
  { id: 'att', label: 'AT&T', order: 3 },
];

/** By quality score. */
export const COVERAGE_DESCRIPTIONS = [
  'No Coverage',
  'Possible Coverage',
  'Some Coverage',
  'Good Coverage',
  'Excellent Coverage',
];

export const getCarrierService = (
  cellService: CellService,
  campgroundId: string,
  carrierId: string,
): CampgroundNetworkConnectivity | undefined => cellService[`${campgroundId}-${carrierId}`];

function formatDay(date: string | null | undefined) {
  const day = parseISO(date ?? '');
  return isValid(day) ? format(day, 'M/d/yyyy') : undefined;
}

/** What is known of one carrier's coverage, in words; nothing for an unknown carrier. */
export function describeCoverage(record: CampgroundNetworkConnectivity) {
  const carrier = CONNECTIVITY_CARRIERS.find(({ id }) => id === record.network);
  if (!carrier) return undefined;
  const { qualityScore, userVerificationCount: count, lastVerifiedOn } = record;
  const day = formatDay(lastVerifiedOn);
  return {
    label: carrier.label,
    coverage: COVERAGE_DESCRIPTIONS[qualityScore ?? -1] ?? '',
    verified: count ? `Verified by ${pluralize('user', count, true)}` : undefined,
    lastVerified: day && `Last on ${day}`,
  };
}
