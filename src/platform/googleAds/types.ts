import type { Ref } from 'react';

export interface GoogleAds {
  initialize(): Promise<void>;
  setTestDevices(identifiers: string[]): Promise<void>;
  /** An empty request configuration. */
  clearRequestConfiguration(): Promise<void>;
  openInspector(): Promise<void>;
}

export type AdSizeName =
  | 'BANNER'
  | 'FULL_BANNER'
  | 'LARGE_BANNER'
  | 'LEADERBOARD'
  | 'MEDIUM_RECTANGLE'
  | 'WIDE_SKYSCRAPER'
  | 'FLUID';

export interface BannerAdHandle {
  recordManualImpression(): void;
}

export interface BannerAdViewProps {
  ref?: Ref<BannerAdHandle>;
  unitId: string;
  sizes: AdSizeName[];
  /** Requests are always for non-personalised ads. */
  customTargeting?: Record<string, string | string[]>;
  manualImpressions: boolean;
  onLoaded(size: { width: number; height: number }): void;
  onFailed(error: Error): void;
}
