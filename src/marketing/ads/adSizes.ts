import type { AdSizeName } from '@/platform/googleAds/types';

export const adSizes: Partial<Record<AdSizeName, { width: number; height: number }>> = {
  BANNER: { width: 320, height: 50 },
  FULL_BANNER: { width: 468, height: 60 },
  LARGE_BANNER: { width: 320, height: 100 },
  LEADERBOARD: { width: 728, height: 90 },
  MEDIUM_RECTANGLE: { width: 300, height: 250 },
  WIDE_SKYSCRAPER: { width: 160, height: 600 },
};

export const getAdSize = (name: AdSizeName) => adSizes[name] ?? { width: 320, height: 50 };
