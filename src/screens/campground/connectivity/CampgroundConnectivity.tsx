import { View } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { DetailsSection } from '../details/DetailsSection';
import { useCampground, useCampgroundCellService } from '../details/useCampground';
import { CampgroundConnectivityCarrier } from './CampgroundConnectivityCarrier';
import { CONNECTIVITY_CARRIERS, getCarrierService } from './carriers';
import { useShowCampgroundConnectivitySponsorship } from './useShowCampgroundConnectivitySponsorship';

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
