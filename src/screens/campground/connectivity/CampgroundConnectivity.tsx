import { ScaledStyleSheet, Text, View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import type { CampgroundNetworkConnectivity } from '@/store/models/resources';
import { DetailsSection } from '../details/DetailsSection';
import { useCampground, useCampgroundCellService } from '../details/useCampground';
import { CONNECTIVITY_CARRIERS, describeCoverage, getCarrierService } from './carriers';
import { NetworkGenerationBadge } from './NetworkGenerationBadge';
import { NetworkSignalBars } from './NetworkSignalBars';
import { useShowCampgroundConnectivitySponsorship } from './useShowCampgroundConnectivitySponsorship';

function NetworkCarrierInfo({ networkData }: { networkData: CampgroundNetworkConnectivity }) {
  const description = describeCoverage(networkData);
  if (!description) return null;
  const { label, coverage, verified, lastVerified } = description;
  return (
    <View.Column flex style={styles.info}>
      <View.Row alignItems="center">
        <Text.TitleSans>{label}</Text.TitleSans>
        {networkData.generation && <NetworkGenerationBadge generation={networkData.generation} />}
      </View.Row>
      <Text.BodyXSmall>{coverage}</Text.BodyXSmall>
      {verified && <Text.BodyXSmall>{verified}</Text.BodyXSmall>}
      {lastVerified && <Text.BodyTiny>{lastVerified}</Text.BodyTiny>}
    </View.Column>
  );
}

function CampgroundConnectivityCarrier({ networkData }: { networkData: CampgroundNetworkConnectivity }) {
  return (
    <View.Row alignItems="flex-start">
      <NetworkSignalBars qualityScore={networkData.qualityScore ?? 0} />
      <NetworkCarrierInfo networkData={networkData} />
    </View.Row>
  );
}

/** How well phones work at a campground. */
export function CampgroundConnectivity() {
  const { id = '' } = useCampground();
  const cellService = useCampgroundCellService();
  const showsSponsor = useShowCampgroundConnectivitySponsorship(cellService, id);
  if (Object.keys(cellService).length === 0) return null;
  return (
    <DetailsSection title="Connectivity">
      {showsSponsor && <MarketingInline screenType="marketingAdSpotSeven" isAd />}
      <View.Column gap="mediumLarge">
        {CONNECTIVITY_CARRIERS.map((carrier) => {
          const networkData = getCarrierService(cellService, id, carrier.id);
          return networkData && <CampgroundConnectivityCarrier key={carrier.id} networkData={networkData} />;
        })}
      </View.Column>
    </DetailsSection>
  );
}

const styles = ScaledStyleSheet.create({ info: { marginLeft: 20 } });
