/*
 * Keeps the state of a banner load: waiting, filled, unfilled or replaced by a fallback. The
 * caller gets handleLoaded and handleFailed, and the timer here calls handleFailed too. Whichever
 * ends the wait first sets isLoading to false, after which both handlers return at once. Nothing
 * sets it back to true, so one use of the hook follows one load.
 */
import { useEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AdBox } from './adSizes';
import { EMPTY_FALLBACK_CONFIG, hasFallback } from './fallbackImages';
import type { GAMBannerAdProps } from './GAMBannerAd';
import { getElapsedTime } from './getElapsedTime';

export interface AdLoadInfo extends AdBox {
  adUnitId: string;
  adSize: string;
  loadTimeMs?: number;
}

/** Follows one banner from its request to the ad, or to what takes its place. */
export function useBannerLoad(adUnitId: string, props: GAMBannerAdProps) {
  const { adCode, adSizes, loadTimeout, fallbackAdConfig = EMPTY_FALLBACK_CONFIG } = props;
  const canFallBack = hasFallback(fallbackAdConfig, adSizes[0]);
  // State without a setter fixes this choice at the first render, so a later configuration doesn't
  // force the fallback on a running load.
  const [isForced] = useState(canFallBack && fallbackAdConfig.forceShowFallback);
  const [isLoading, setIsLoading] = useState(!isForced);
  const [showFallback, setShowFallback] = useState(isForced);
  const [adLoadInfo, setAdLoadInfo] = useState<AdLoadInfo>();
  const [isUnfilled, setIsUnfilled] = useState(false);
  const startedAt = useRef<number>(undefined);
  const adSize = adSizes.join(',');

  const fallBack = () => {
    if (!canFallBack) return;
    setShowFallback(true);
    props.onAdSpaceFilled?.();
  };
  const finish = () => {
    setIsLoading(false);
    props.onLoadFinished?.();
  };
  const handleLoaded = useLatestCallback((size: AdBox) => {
    if (!isLoading) return;
    // Nothing was filled in. The time-out ends the wait.
    if (!size.width || !size.height) {
      // isLoading stays true, so a proper size that arrives before the time-out still counts as a
      // load.
      setIsUnfilled(true);
      return fallBack();
    }
    const info = {
      adUnitId,
      adSize,
      loadTimeMs: getElapsedTime(startedAt.current),
      width: Math.round(size.width),
      height: Math.round(size.height),
    };
    AnalyticsService.event('banner_ad_load_success', { ...info });
    setAdLoadInfo(info);
    props.onAdSpaceFilled?.();
    props.onLoadSuccess?.(info);
    finish();
  });
  const handleFailed = useLatestCallback((error: Error) => {
    if (!isLoading) return;
    const { name, message } = error;
    AnalyticsService.event('banner_ad_load_failed', { adUnitId, adSize, error: name, message });
    setIsUnfilled(true);
    fallBack();
    props.onLoadFailed?.(error);
    finish();
  });
  const handleForced = useLatestCallback(() => {
    props.onAdSpaceFilled?.();
    props.onLoadFinished?.();
  });

  useEffect(() => {
    // With a forced fallback isLoading starts as false and no request is timed, so the parent has
    // to be told from here.
    if (isForced) handleForced();
  }, [isForced, handleForced]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another ad has its own time
  useEffect(() => {
    if (!isLoading) return;
    // A new adCode or loadTimeout during the wait clears the old timer and starts the clock again.
    startedAt.current = Date.now();
    if (!loadTimeout) return;
    // Goes the same way as a failed request, so analytics gets 'timeout' as the error name.
    const error = { name: 'timeout', message: `Ad load timeout of ${loadTimeout}ms reached` };
    const timer = setTimeout(() => handleFailed(error), loadTimeout);
    return () => clearTimeout(timer);
  }, [isLoading, loadTimeout, adCode, handleFailed]);

  return { isLoading, isUnfilled, showFallback, adLoadInfo, startedAt, handleLoaded, handleFailed };
}
