import { Image } from 'react-native';
import type { CachedImage as CachedImageType, ImageCache } from './types';

/** A browser keeps pictures by itself, whichever way they are asked for. */
export const imageCache: ImageCache = {
  async preload(urls) {
    await Promise.all(urls.map((url) => Image.prefetch(url)));
  },
};

export const CachedImage: CachedImageType = Image;
