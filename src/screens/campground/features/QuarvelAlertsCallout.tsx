import { useContext } from 'react';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useSafeRoute } from '@/navigation/useSafeNavigation';
import { getScanPrefill } from '@/screens/alerts/getScanPrefill';
import { useCreateScan } from '@/screens/alerts/useCreateScan';
import { quarvelAlertsCampgroundCtaClick } from '@/services/analytics/eventNames';
import { CampgroundAvailabilityContext } from '../availability/CampgroundAvailabilityContext';
import { useCampground } from '../details/useCampground';
import { OutlinedCall } from './OutlinedCall';

const label = 'Scan for Canceled Sites';
const eventData = { clickLabel: label, pageName: 'Campground' };

/** Offers to watch a campground for sites that become free. */
export function QuarvelAlertsCallout() {
  const campground = useCampground();
  const { startDate, endDate } = useContext(CampgroundAvailabilityContext);
  const createScan = useCreateScan();
  const route = useSafeRoute();
  const { eligibleForScanning } = campground;
  if (!eligibleForScanning) return null;

  const scan = () =>
    createScan({
      createQuarvelAlertParamsOverride: getScanPrefill(campground, { startDate, endDate }),
      fromScreen: route?.name,
    });
  return (
    <OutlinedCall
      icon="alertBell"
      label={label}
      eventID={quarvelAlertsCampgroundCtaClick}
      eventData={eventData}
      onPress={scan}
    >
      <MarketingInline screenType="marketingAdSpotTwo" isAd />
    </OutlinedCall>
  );
}
