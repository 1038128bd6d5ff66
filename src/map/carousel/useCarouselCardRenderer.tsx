/*
 * Supplies a function that draws a result as a campground card, or nothing for types outside
 * `campgroundTypes`. A press on the card is logged and then opens the campground through the
 * offline guard.
 */
import { useCallback } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { mapCardClickEvent } from '@/services/analytics/eventNames';
import { useViewCampground } from '../search/useViewCampground';
import { type CampgroundCardResult, CampgroundCarouselCard } from './CampgroundCarouselCard';
import type { CarouselCardRenderer } from './CarouselCardContext';
import { useIsSingleCardCarousel } from './useCarouselCardWidth';

const campgroundTypes = ['campgroundSearchResults', 'campgrounds', 'locationSearchResults'];
const audience = { offlineUserWithoutDatabase: true };

/** Draws campgrounds and stations; other records have cards of their own. */
export function useCarouselCardRenderer(onClose?: () => void): CarouselCardRenderer {
  const singleCardMode = useIsSingleCardCarousel();
  const viewCampground = useViewCampground();
  const openPage = useOfflineGuardedCallback((result: CampgroundCardResult) => viewCampground(result, true), {
    audience,
  });
  // The event goes out before the guarded call, so the click is counted whatever the guard
  // decides.
  const onPress = useLatestCallback((result: CampgroundCardResult) => {
    AnalyticsService.event(mapCardClickEvent, result);
    openPage(result);
  });
  // Stays the same function until a dependency changes. As the value of a context, a new one would
  // render its consumers again, so callers do well to pass a stable `onClose`.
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
