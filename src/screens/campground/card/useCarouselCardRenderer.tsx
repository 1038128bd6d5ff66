import { useCallback } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import type { CarouselCardRenderer } from '@/map/carousel/CarouselCardContext';
import { useIsSingleCardCarousel } from '@/map/carousel/useCarouselCardWidth';
import type { ListedPlace } from '@/map/search/listedPlace';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { mapCardClickEvent } from '@/services/analytics/eventNames';
import { useViewCampground } from '../useViewCampground';
import { CampgroundCarouselCard } from './CampgroundCarouselCard';

const campgroundTypes = ['campgroundSearchResults', 'campgrounds', 'locationSearchResults'];
const audience = { offlineUserWithoutDatabase: true };

/** Draws campgrounds and stations; other records have cards of their own. */
export function useCarouselCardRenderer(onClose?: () => void): CarouselCardRenderer {
  const singleCardMode = useIsSingleCardCarousel();
  const viewCampground = useViewCampground();
  const openPage = useOfflineGuardedCallback((result: ListedPlace) => viewCampground(result, true), {
    audience,
  });
  const onPress = useLatestCallback((result: ListedPlace) => {
    AnalyticsService.event(mapCardClickEvent, result);
    openPage(result);
  });
  return useCallback(
    (result) =>
      campgroundTypes.includes(result.type) ? (
        <CampgroundCarouselCard
          result={result}
          onPress={onPress}
          singleCardMode={singleCardMode}
          onClose={onClose}
        />
      ) : null,
    [onPress, singleCardMode, onClose],
  );
}
