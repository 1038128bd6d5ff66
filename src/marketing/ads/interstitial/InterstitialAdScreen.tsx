import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useMountEffect, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { AdSizeName } from '@/platform/googleAds/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { adScreenClick, adScreenView } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectScreenViewsByName } from '@/store/uiPersisted/uiPersistedSelectors';
import { incrementScreenViewCount } from '@/store/uiPersisted/uiPersistedSlice';
import { GAMBannerAd } from '../GAMBannerAd';
import { useAdConfig } from '../useAdConfig';

const SEEN_FOR_MS = 1000;

/** Whether the ad can be closed: soon after it has come, at once when it doesn't, and always after the time-out. */
function useCloseDelay(loadTimeout: number) {
  const [canClose, setCanClose] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);
  const allow = () => setCanClose(true);
  useEffect(() => {
    const timer = setTimeout(() => setCanClose(true), loadTimeout);
    return () => clearTimeout(timer);
  }, [loadTimeout]);
  useEffect(() => {
    if (!hasLoaded) return;
    const timer = setTimeout(() => setCanClose(true), SEEN_FOR_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded]);
  return { canClose, onLoadSuccess: () => setHasLoaded(true), onLoadFailed: allow };
}

const pageName = 'Interstitial Campground Ad Screen';
const adSizes: AdSizeName[] = ['MEDIUM_RECTANGLE'];
const selectViews = selectScreenViewsByName('InterstitialAd');

/** How often the screen has been opened, this time included. */
function useOpenings() {
  const dispatch = useAppDispatch();
  const views = useAppSelector(selectViews);
  const [isCounted, setIsCounted] = useState(false);
  useMountEffect(() => {
    dispatch(incrementScreenViewCount('InterstitialAd'));
    setIsCounted(true);
  });
  return isCounted ? views : undefined;
}

/** An ad on the way to a screen. Closing it leads there. */
export function InterstitialAdScreen() {
  const { routeName, routeParams } = useRouteParams<'InterstitialAd'>().navigation ?? {};
  const navigation = useSafeNavigation();
  const { enabled, loadTimeout, fallbackAdConfig } = useAdConfig('adInterstitialConfig');
  const { canClose, ...closeHandlers } = useCloseDelay(loadTimeout);
  const openings = useOpenings();
  const fallback = useMemo(
    () => ({ ...fallbackAdConfig, imageCycleModulator: openings }),
    [fallbackAdConfig, openings],
  );
  useFocusEffect(
    useCallback(() => {
      AnalyticsService.event('campground_interstit_ad_page_view');
      AnalyticsService.event(adScreenView, { pageName });
    }, []),
  );
  const close = () => {
    AnalyticsService.event(adScreenClick, { pageName, buttonName: 'X Close' });
    if (routeName) navigation.replace(routeName, routeParams);
  };
  useAnimatedHeader({ type: 'BASIC', hideShadow: true, rightClose: canClose, onRightPress: close });
  return (
    <View.Column flex={1} justifyContent="center" backgroundColor="$colors-baseWhite">
      <View.Column alignItems="center" marginHorizontal="mediumLarge">
        {openings !== undefined && (
          <GAMBannerAd
            adCode="campground-interstitial"
            adSizes={adSizes}
            fixedSize
            isEnabled={enabled}
            showLoader
            loadTimeout={loadTimeout}
            fallbackAdConfig={fallback}
            {...closeHandlers}
          />
        )}
      </View.Column>
    </View.Column>
  );
}
