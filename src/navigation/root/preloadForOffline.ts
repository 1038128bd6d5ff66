import { images } from '@/components/image/images';
import { preloadComponents } from '@/components/lazyComponent';
import { loadAllFonts } from '@/platform/fonts';
import { imageCache } from '@/platform/imageCache';
import { registerServiceWorker } from '@/platform/registerServiceWorker';
import { isWeb } from '@/utils/platform';

const START_UP_MS = 3000;

/** The pictures that tell of trouble must not need a connection themselves. */
const pictures = [images.offline, images.quarvel_error, images.quarvel_logo_brown];

/** Once the first screen has what it needs, a browser fetches what it could not load without a connection. */
export function preloadForOffline() {
  if (!isWeb) return;
  setTimeout(() => {
    const urls = pictures.map((picture) => (picture as unknown as { uri: string }).uri);
    imageCache.preload(urls).catch(() => undefined);
    loadAllFonts().catch(() => undefined);
    preloadComponents();
    registerServiceWorker();
  }, START_UP_MS);
}
