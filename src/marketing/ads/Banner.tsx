import pickBy from 'lodash/pickBy';
import { useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingRing, View } from '@/components';
import { type BannerAdHandle, BannerAdView } from '@/platform/googleAds';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { buildSettings } from '@/utils/buildSettings';
import { getAdSize } from './adSizes';
import { FallBackAd } from './FallBackAd';
import { EMPTY_FALLBACK_CONFIG } from './fallbackImages';
import type { GAMBannerAdProps } from './GAMBannerAd';
import { getElapsedTime } from './getElapsedTime';
import { useBannerLoad } from './useBannerLoad';
import { useGAMAdVisibility } from './useGAMAdVisibility';
import useGoogleAdState from './useGoogleAdState';

/** The banner that the ad service publishes for tests. */
const TEST_AD_UNIT = 'ca-app-pub-3940256099942544/2934735716';

function useGoogleAdUnitId(adCode: string) {
  const { showProductionAds } = useGoogleAdState();
  return showProductionAds ? `${buildSettings.GAM_AD_UNIT_PREFIX}/${adCode}` : TEST_AD_UNIT;
}

/** One banner, which loads when it mounts. */
export function Banner(props: GAMBannerAdProps) {
  const { adCode, adSizes, fixedSize, showLoader, style, customTargeting } = props;
  const { fallbackAdConfig = EMPTY_FALLBACK_CONFIG, disableManualImpressions = false } = props;
  const adUnitId = useGoogleAdUnitId(adCode);
  const banner = useRef<BannerAdHandle>(null);
  const load = useBannerLoad(adUnitId, props);
  const { isLoading, isUnfilled, showFallback, adLoadInfo, startedAt } = load;
  useGAMAdVisibility({
    adLoaded: adLoadInfo !== undefined,
    disableManualImpressions,
    manualImpressionConfig: props.manualImpressionConfig,
    onImpression: () => {
      banner.current?.recordManualImpression();
      const impressionTimeMs = getElapsedTime(startedAt.current);
      AnalyticsService.event('gam_banner_ad_impression', { ...adLoadInfo, impressionTimeMs });
    },
  });
  const targeting = useMemo(
    () => pickBy(customTargeting, Boolean) as Record<string, string>,
    [customTargeting],
  );

  const place = getAdSize(adSizes[0]);
  const holdsPlace = isLoading && fixedSize && !showFallback;
  if (isUnfilled && !showFallback && props.hideOnLoadFailed) return null;
  return (
    <View style={[styles.place, (holdsPlace || showFallback || adLoadInfo) && style]}>
      {holdsPlace && <View style={[styles.place, place]}>{showLoader && <LoadingRing />}</View>}
      {showFallback && (
        <View style={place}>
          <FallBackAd fallbackAdConfig={fallbackAdConfig} adUnitId={adUnitId} adSize={adSizes[0]} />
        </View>
      )}
      {(isLoading || adLoadInfo) && !showFallback && (
        <View style={adLoadInfo ? { width: adLoadInfo.width, height: adLoadInfo.height } : styles.unseen}>
          <BannerAdView
            ref={banner}
            unitId={adUnitId}
            sizes={adSizes}
            customTargeting={targeting}
            manualImpressions={!disableManualImpressions}
            onLoaded={load.handleLoaded}
            onFailed={load.handleFailed}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  unseen: { height: 0, overflow: 'hidden' },
});
