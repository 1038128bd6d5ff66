import type { AdSizeName } from '@/platform/googleAds/types';

/** The pictures that may stand in an ad's place, by name, in the order in which they take turns. */
export interface FallbackImages {
  imageUrls: Record<string, string>;
  defaultImageUrl?: string;
  /** Another picture at each showing. */
  cycle?: boolean;
}

export interface FallbackAdConfig {
  enabled: boolean;
  /** Shows the picture without asking for an ad. */
  forceShowFallback: boolean;
  imageConfig: Partial<Record<AdSizeName, FallbackImages>>;
  /** The showings so far. */
  imageCycleModulator?: number;
}

export const EMPTY_FALLBACK_CONFIG: FallbackAdConfig = {
  enabled: false,
  forceShowFallback: false,
  imageConfig: {},
  imageCycleModulator: 0,
};

/** The path of the picture to show. */
export function getFallbackImage(config: FallbackAdConfig, size: AdSizeName): string | undefined {
  const { imageUrls, defaultImageUrl, cycle } = config.imageConfig[size] ?? {};
  const images = Object.values(imageUrls ?? {});
  if (cycle) return images[(config.imageCycleModulator ?? 0) % images.length];
  return defaultImageUrl ? imageUrls?.[defaultImageUrl] : images[0];
}

/** Whether there is a picture to stand in for an ad of this size. */
export const hasFallback = (config: FallbackAdConfig, size: AdSizeName) =>
  config.enabled && Boolean(getFallbackImage(config, size));
