import { useMemo } from 'react';
import { useAppSelector } from '@/store/react';
import {
  type AlertRecord,
  type AvailabilityScan,
  type AvailabilityScans,
  type QuarvelAlertPlan,
  type RecordLink,
  selectAvailabilityScans,
  selectQuarvelAlertsPlan,
} from './quarvelAlertsSlice';

type MaybeScan = AvailabilityScan | undefined;

/** Finds in the stored alerts what belongs together. */
export function readAlerts(availabilityScans: AvailabilityScans, plans: QuarvelAlertPlan[] = []) {
  const { data = [], included = [] } = availabilityScans;
  const find = (link: RecordLink | null | undefined) =>
    link ? included.find(({ id, type }) => id === link.id && type === link.type) : undefined;

  const getRelatedCampgrounds = (scan: MaybeScan): AlertRecord[] =>
    (scan?.relationships?.campgrounds?.data ?? []).flatMap((link) => find(link) ?? []);
  const getRelatedQuarvelAlertPlan = (scan: MaybeScan) =>
    find(scan?.relationships?.quarvelAlertPlan?.data) as QuarvelAlertPlan | undefined;

  return {
    availabilityScans,
    getRelatedCampgrounds,
    getRelatedCampgroundNames: (scan: MaybeScan) =>
      getRelatedCampgrounds(scan).flatMap(({ attributes }) => (attributes?.name as string | null) ?? []),
    getRelatedQuarvelAlertPlan,
    getRelatedSearchLocation: (scan: MaybeScan) => find(scan?.relationships?.searchLocation?.data),
    getIndividualScan: (scanId: string | undefined) => data.find(({ id }) => id === scanId),
    /** Whether it is one of those that the membership includes. */
    isOrvoScan: (scan: MaybeScan) =>
      Boolean(getRelatedQuarvelAlertPlan(scan)?.attributes?.sku?.includes('orvo')),
    orvoPlan: plans.find(({ attributes }) => attributes?.sku === 'orvo'),
  };
}

export function useQuarvelAlerts() {
  const scans = useAppSelector(selectAvailabilityScans);
  const plans = useAppSelector(selectQuarvelAlertsPlan);
  return useMemo(() => readAlerts(scans, plans), [scans, plans]);
}
