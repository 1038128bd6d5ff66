import { memo, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { AdSizeName } from '@/platform/googleAds/types';
import { Banner } from './Banner';
import type { FallbackAdConfig } from './fallbackImages';
import type { AdLoadInfo } from './useBannerLoad';

export interface GAMBannerAdProps {
  adCode: string;
  /** The first one sizes the place that is held for the ad. */
  adSizes: AdSizeName[];
  /** Holds the place while the ad loads. */
  fixedSize?: boolean;
  isEnabled?: boolean;
  showLoader?: boolean;
  /** Milliseconds after which an ad comes too late. */
  loadTimeout?: number;
  hideOnLoadFailed?: boolean;
  fallbackAdConfig?: FallbackAdConfig;
  /** Lets the ad service count by itself. */
  disableManualImpressions?: boolean;
  /** Counts the ad as seen while its place is, instead of when it has loaded. */
  manualImpressionConfig?: { enabled: boolean; adSpotIsVisible: boolean };
  customTargeting?: Record<string, string | null | undefined>;
  style?: StyleProp<ViewStyle>;
  onLoadSuccess?(info: AdLoadInfo): void;
  onLoadFailed?(error: Error): void;
  /** Also called when no ad can come. */
  onLoadFinished?(): void;
  onAdSpaceFilled?(): void;
}

function NoBanner({ onLoadFinished }: Pick<GAMBannerAdProps, 'onLoadFinished'>) {
  const finish = useLatestCallback(onLoadFinished);
  useEffect(() => {
    finish();
  }, [finish]);
  return null;
}

/** A banner of the ad service, or the picture that stands in for it. */
export const GAMBannerAd = memo(function GAMBannerAd(props: GAMBannerAdProps) {
  return props.isEnabled ? <Banner {...props} /> : <NoBanner onLoadFinished={props.onLoadFinished} />;
});
