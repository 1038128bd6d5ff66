import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useCreateScan } from '../../alerts/useCreateScan';
import { useOrvoScanAvailability } from '../../alerts/useOrvoScanAvailability';
import { OrvoToolsStatusCard, OrvoToolsStatusCardContents } from '../../offline/hub/OrvoToolsStatusCard';
import { AddCtaButton } from './AddCtaButton';

/** How many alerts the user has left, the way to them and to a new one. */
export function OrvoBenefitQuarvelAlerts() {
  const navigation = useSafeNavigation();
  const createScan = useCreateScan();
  const { usedOrvoScans, totalOrvoScans } = useOrvoScanAvailability();
  const subtitle =
    usedOrvoScans === undefined ? undefined : `${usedOrvoScans} of ${totalOrvoScans} scans used`;
  return (
    <>
      <OrvoToolsStatusCard
        eventID="profile_quarvel_alerts"
        backgroundColor="$colors-interactionPrimary"
        onPress={() =>
          navigation.navigate('Root', { screen: 'Alerts', params: { screen: 'MyQuarvelAlerts' } })
        }
        contents={<OrvoToolsStatusCardContents title="Your Quarvel Alerts" subtitle={subtitle} />}
      />
      <AddCtaButton
        outlined
        text="Create a Quarvel Alert"
        eventId="profile_create_quarvel_alert"
        onPress={() => createScan()}
      />
    </>
  );
}
