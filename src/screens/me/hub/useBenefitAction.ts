import { useMapLayer } from '@/map/controls';
import { PrefilledSearchFilters } from '@/map/search/constants';
import { usePrefilledSearchFilterNavigate } from '@/map/search/usePrefilledSearchFilterNavigate';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { featureCardClickEvent } from '@/services/analytics/eventNames';
import { navigateNext } from '@/utils/navigateNext';
import type { Benefit, BenefitType } from './benefits';

/** Leads from a benefit's card to its tool. */
export function useBenefitAction({ type, sectionHeader }: Benefit) {
  const navigation = useSafeNavigation();
  const openFilters = usePrefilledSearchFilterNavigate();
  const mapLayer = useMapLayer();

  const openSearch = (params?: { showDriveTimeDrawer: boolean }) =>
    navigation.navigate('Root', { screen: 'Search', params: { screen: 'Search', params } });

  const actions: Partial<Record<BenefitType, () => void>> = {
    free_camping: () => openFilters(PrefilledSearchFilters.freeCampingLocations),
    drive_time: () => openSearch({ showDriveTimeDrawer: true }),
    map_layers() {
      openSearch();
      navigateNext(mapLayer.show);
    },
    bookings: () => openFilters(PrefilledSearchFilters.bookingMethod),
  };

  return () => {
    AnalyticsService.event(featureCardClickEvent, { buttonName: sectionHeader, isOrvoUser: true });
    actions[type]?.();
  };
}
