import { Image } from 'expo-image';

import type { CachedImageProps, ImageCache } from './types';

export const imageCache: ImageCache = {
  async preload(urls) {
    if (urls.length && !(await Image.prefetch(urls, 'memory-disk'))) {
      throw new Error('Not all images could be loaded');
    }
  },
};

const contentFits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'none' } as const;

export function CachedImage({ source, style, resizeMode, ...props }: CachedImageProps) {
  const fit = contentFits[(resizeMode ?? 'cover') as keyof typeof contentFits];
  return (
    <Image
      {...(props as object)}
      source={source as { uri: string }}
      style={style as object}
      contentFit={fit}
    />
  );
}
