import type { ComponentType } from 'react';
import type { ImageProps } from 'react-native';

export interface ImageCache {
  /** Fails unless every picture could be loaded. */
  preload(urls: string[]): Promise<void>;
}

export interface CachedImageProps extends ImageProps {
  /** Which picture is loaded first when several wait. */
  priority?: 'normal' | 'high';
}

/** Draws a picture from the cache that `preload` fills. */
export type CachedImage = ComponentType<CachedImageProps>;
