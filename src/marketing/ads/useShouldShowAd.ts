import { type AdConfig, useAdConfig } from './useAdConfig';

/** The ordinal of the ad that belongs at this count, or false. */
export function getAdOrdinal(config: AdConfig, count?: number): number | false {
  const { enabled, frequency, modulatorOffset, maxAds } = config;
  if (typeof count !== 'number' || !enabled || count < modulatorOffset) return false;
  // The offset is added here and taken off below; the remote configurations are written for that.
  if ((count + modulatorOffset) % frequency !== 0) return false;
  const ordinal = Math.floor((count - modulatorOffset) / frequency) + 1;
  return !maxAds || ordinal <= maxAds ? ordinal : false;
}

export const useShouldShowAd = (key: string, count?: number) => getAdOrdinal(useAdConfig(key), count);
