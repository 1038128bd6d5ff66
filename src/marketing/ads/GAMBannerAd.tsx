import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AdSizeName } from '@/platform/googleAds/types';
import type { AdConfig } from './useAdConfig';

export interface GAMBannerAdProps {
  adCode: string;
  /** The first one sizes the place that is held for the ad. */
  adSizes: AdSizeName[];
  /** Holds the place while the ad loads. */
  fixedSize?: boolean;
  isEnabled?: boolean;
  loadTimeout?: number;
  hideOnLoadFailed?: boolean;
  fallbackAdConfig?: AdConfig['fallbackAdConfig'] & { imageCycleModulator?: number };
  disableManualImpressions?: boolean;
  /** Counts the ad as seen while its place is, instead of when it has loaded. */
  manualImpressionConfig?: { enabled: boolean; adSpotIsVisible: boolean };
  customTargeting?: Record<string, string | null | undefined>;
  style?: StyleProp<ViewStyle>;
  /** Also called when no ad can come. */
  onLoadFinished?(): void;
  onAdSpaceFilled?(): void;
}

/** A banner ad. As long as none can load, it takes no room and has finished at once. */
export function GAMBannerAd({ onLoadFinished }: GAMBannerAdProps) {
  useEffect(() => onLoadFinished?.(), [onLoadFinished]);
  return null;
}
