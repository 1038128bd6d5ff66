import { useMemo } from 'react';
import type { AdSizeName } from '@/platform/googleAds/types';
import { RemoteConfigService } from '@/services/remoteConfig';
import type { FallbackAdConfig } from './fallbackImages';

export interface AdConfig {
  enabled: boolean;
  loadTimeout: number;
  /** One ad for every so many counts. */
  frequency: number;
  modulatorOffset: number;
  /** The highest ordinal that may show; no limit when absent. */
  maxAds?: number;
  disableManualImpressions: boolean;
  adSizes?: AdSizeName[];
  lazyLoadViewports?: number;
  fallbackAdConfig: FallbackAdConfig;
}

export function toAdConfig(remote: Partial<AdConfig> = {}): AdConfig {
  const fallback = remote.fallbackAdConfig;
  return {
    ...remote,
    // Zero stands for "not set" in all of these.
    enabled: remote.enabled || false,
    loadTimeout: remote.loadTimeout || 3000,
    frequency: remote.frequency || 1,
    modulatorOffset: remote.modulatorOffset || 0,
    adSizes: Array.isArray(remote.adSizes) && remote.adSizes.length > 0 ? remote.adSizes : undefined,
    disableManualImpressions: remote.disableManualImpressions ?? false,
    fallbackAdConfig: {
      enabled: fallback?.enabled || false,
      forceShowFallback: fallback?.forceShowFallback || false,
      imageConfig: fallback?.imageConfig || {},
    },
  };
}

const getRemoteAdConfig = (key: string) => RemoteConfigService.getRemoteValue<AdConfig>(key) ?? {};

export const getAdConfig = (key: string) => toAdConfig(getRemoteAdConfig(key));

/** How one placement shows ads. Each is off until the remote configuration switches it on. */
export function useAdConfig(key: string): AdConfig {
  const json = JSON.stringify(getRemoteAdConfig(key));
  return useMemo(() => toAdConfig(JSON.parse(json)), [json]);
}
