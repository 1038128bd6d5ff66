import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Image, Text, View } from '@/components';
import { fetchImage } from '@/services/ads/fetchImage';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { RemoteConfigService } from '@/services/remoteConfig';
import { VisibilitySensorOld } from './VisibilitySensorOld';

interface SponsorConfig {
  showToyotaCampgroundAd: boolean;
  toyotaAdPixelUri: string;
  toyotaKantarAdPixelUri: string;
}

/** The sponsor of free camping. Counts one impression for each time that the page comes to the front. */
export function CampgroundToyotaAd() {
  const { showToyotaCampgroundAd, toyotaAdPixelUri, toyotaKantarAdPixelUri } =
    RemoteConfigService.getRemoteValue<SponsorConfig>('showToyotaAds') ?? {};
  const isCounted = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isCounted.current = false;
    }, []),
  );
  if (showToyotaCampgroundAd !== true) return null;

  const countImpression = (isVisible: boolean) => {
    if (!isVisible || isCounted.current) return;
    isCounted.current = true;
    for (const uri of [toyotaAdPixelUri, toyotaKantarAdPixelUri]) {
      // It has reported its failure itself.
      if (typeof uri === 'string') fetchImage(uri).catch(() => undefined);
    }
    AnalyticsService.event('toyota_image_view_verification');
  };
  return (
    <VisibilitySensorOld onChange={countImpression}>
      <View.Row justifyContent="center" marginVertical="mediumSmall">
        <View.Row
          alignItems="center"
          gap="base"
          paddingHorizontal="mediumSmall"
          paddingVertical="small"
          backgroundColor="$colors-baseNeutral"
          borderRadius="borderRadiusMedium"
        >
          <Text.BodyXSmallBold>FREE CAMPING SPONSORED BY</Text.BodyXSmallBold>
          <Image uri="tacoma_logo" width={73} height={20} resizeMode="contain" />
        </View.Row>
      </View.Row>
    </VisibilitySensorOld>
  );
}
