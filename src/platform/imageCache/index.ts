import { Image } from 'expo-image';

/** The same cache from which the image view draws, on phones and in the browser. */
export const imageCache = {
  async preload(urls: string[]): Promise<void> {
    if (urls.length && !(await Image.prefetch(urls, 'memory-disk'))) {
      throw new Error('Not all images could be loaded');
    }
  },
};
