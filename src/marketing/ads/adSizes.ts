import type { AdSizeName } from '@/platform/googleAds/types';

export interface AdBox {
  width: number;
  height: number;
}

export const adSizes = {
  BANNER: { width: 320, height: 50 },
  FULL_BANNER: { width: 468, height: 60 },
  LARGE_BANNER: { width: 320, height: 100 },
  LEADERBOARD: { width: 728, height: 90 },
  MEDIUM_RECTANGLE: { width: 300, height: 250 },
  WIDE_SKYSCRAPER: { width: 160, height: 600 },
} satisfies Partial<Record<AdSizeName, AdBox>>;

/** Nothing for an ad that takes the size of its place. */
export function getAdSize(name?: AdSizeName): AdBox | undefined {
  if (!name || name === 'FLUID') return undefined;
  return Object.hasOwn(adSizes, name) ? adSizes[name] : adSizes.BANNER;
}
