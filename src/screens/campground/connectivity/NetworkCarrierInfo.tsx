import { ScaledStyleSheet, Text, View } from '@/components';
import type { CampgroundNetworkConnectivity } from '@/store/models/resources';
import { describeCoverage } from './carriers';
import { NetworkGenerationBadge } from './NetworkGenerationBadge';

export function NetworkCarrierInfo({ networkData }: { networkData: CampgroundNetworkConnectivity }) {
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

const styles = ScaledStyleSheet.create({ info: { marginLeft: 20 } });
