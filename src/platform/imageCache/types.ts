import type { ComponentType } from 'react';
import type { ImageProps } from 'react-native';

export interface ImageCache {
  /** Fails unless every picture could be loaded. */
  preload(urls: string[]): Promise<void>;
}

/** Draws a picture from the cache that `preload` fills. */
export type CachedImage = ComponentType<ImageProps>;
