/*
 * Turns visibility reports into impressions: the first sight in a visit loads the tracking images
 * named by the sponsor's page, then sends the page's analytics event.
 */
import { useCallback } from 'react';
import { fetchImage } from '@/services/ads/fetchImage';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { isPlainObject } from '@/utils/objects';
import { MarketingService } from '../MarketingService';

const isText = (value: unknown): value is string => typeof value === 'string';

async function recordImpression(screenType: string) {
  try {
    const { trackingPixels, firebaseEvent } =
      (await MarketingService.getPageContent(screenType))?.params ?? {};
    const pixels = isPlainObject(trackingPixels) ? Object.values(trackingPixels).filter(isText) : [];
    // The event waits for all the images; if one rejects, it is skipped and the error is recorded
    // instead.
    await Promise.all(pixels.map((url) => fetchImage(url, { screenType })));
    if (isText(firebaseEvent) && firebaseEvent) AnalyticsService.event(firebaseEvent);
  } catch (error) {
    AnalyticsService.exception('Error tracking impression', error);
  }
}

/** Tells a sponsor, and us, that its spot was seen. The sponsor's page has the name of the spot. */
export function useMarketingTracking({ screenType }: { screenType: string }) {
  // Memoized because VisibilitySensor's mount effect depends on the function it gets.
  const handleVisibilityChange = useCallback(
    (isVisible: boolean, wasSeenBefore: boolean) => {
      // Not awaited, so recordImpression has to catch its own errors.
      if (isVisible && !wasSeenBefore) recordImpression(screenType);
    },
    [screenType],
  );
  return { handleVisibilityChange };
}
