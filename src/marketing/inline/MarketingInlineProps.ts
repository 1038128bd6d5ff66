import type { ReactNode } from 'react';
import type { ViewportConfig } from '@/components';

interface TrackingModes {
  /** Counts as an ad: the sponsor learns when it is seen. */
  isAd?: boolean;
  /** Reports the ad as seen when it mounts. */
  onMountAdTracking?: boolean;
  /** Reports the ad as seen each time its screen comes to the front. */
  onFocusAdTracking?: boolean;
}

export interface MarketingInlineProps extends TrackingModes {
  /** The name of the display that the slot is. */
  screenType?: string;
  /** Given where the slot is a part of a marketing page. */
  config?: TrackingModes & { screenType?: string; visibilitySensorConfig?: ViewportConfig };
  /** Fills the placeholders of the page. */
  params?: Record<string, unknown>;
  containerDimensions?: { width?: number; height?: number };
  scaleFactor?: number;
  /** Stands in the slot until a page is there. */
  placeholder?: ReactNode;
  onVisibilityChange?(isShown: boolean): void;
}
