import { useMemo } from 'react';
import { RemoteConfigService } from '@/services/remoteConfig';
import { type CellService, getCarrierService } from './carriers';

export interface SponsorshipRule {
  hideWhenNoData?: boolean;
  hideWhenNoConnectivity?: boolean;
  hideWhenLowerQuality?: boolean;
}

/** A carrier does not pay to stand above its own bad marks. */
export function showsSponsorship(rule: SponsorshipRule, cellService: CellService, campgroundId: string) {
  const sponsor = getCarrierService(cellService, campgroundId, 'tmobile');
  if (!sponsor) return !rule.hideWhenNoData;
  const quality = sponsor.qualityScore ?? 0;
  const isBeaten = ['verizon', 'att'].some(
    (carrier) => (getCarrierService(cellService, campgroundId, carrier)?.qualityScore ?? 0) > quality,
  );
  return !(rule.hideWhenLowerQuality && isBeaten) && !(rule.hideWhenNoConnectivity && quality === 0);
}

export function useShowCampgroundConnectivitySponsorship(cellService: CellService, campgroundId: string) {
  return useMemo(() => {
    const rule = RemoteConfigService.getRemoteValue('tMobileConnectivitySponsorship');
    return showsSponsorship((rule ?? {}) as SponsorshipRule, cellService, campgroundId);
  }, [cellService, campgroundId]);
}
