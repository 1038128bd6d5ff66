import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { EventedTouchableOpacity, Image } from '@/components';
import type { AdSizeName } from '@/platform/googleAds/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { buildSettings } from '@/utils/buildSettings';
import { type FallbackAdConfig, getFallbackImage } from './fallbackImages';

interface Props {
  fallbackAdConfig: FallbackAdConfig;
  adUnitId: string;
  adSize: AdSizeName;
}

/** The picture in the place of an ad that did not come. */
export function FallBackAd({ fallbackAdConfig, adUnitId, adSize }: Props) {
  const fallbackImageUrl = getFallbackImage(fallbackAdConfig, adSize);
  const isCycled = fallbackAdConfig.imageConfig[adSize]?.cycle;
  useEffect(() => {
    if (!isCycled || !fallbackImageUrl) return;
    AnalyticsService.event('banner_ad_fallback_image_display', { fallbackImageUrl, adUnitId });
  }, [isCycled, fallbackImageUrl, adUnitId]);
  if (!fallbackImageUrl) return null;

  const report = () =>
    AnalyticsService.event('banner_ad_fallback_image_click', { fallbackImageUrl, adUnitId, adSize });
  return (
    <EventedTouchableOpacity
      id="fallback-image"
      accessibilityLabel="Sponsor"
      style={StyleSheet.absoluteFill}
      onPress={report}
    >
      <Image uri={`${buildSettings.AWS_PROD_PHOTOS_URL}/${fallbackImageUrl}`} resizeMode="cover" />
    </EventedTouchableOpacity>
  );
}
