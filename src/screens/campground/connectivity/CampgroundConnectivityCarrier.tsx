import { View } from '@/components';
import type { CampgroundNetworkConnectivity } from '@/store/models/resources';
import { NetworkCarrierInfo } from './NetworkCarrierInfo';
import { NetworkSignalBars } from './NetworkSignalBars';

export function CampgroundConnectivityCarrier({
  networkData,
}: {
  networkData: CampgroundNetworkConnectivity;
}) {
  return (
    <View.Row alignItems="flex-start">
      <NetworkSignalBars qualityScore={networkData.qualityScore ?? 0} />
      <NetworkCarrierInfo networkData={networkData} />
    </View.Row>
  );
}
