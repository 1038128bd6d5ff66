import { imageCache } from '@/platform/imageCache';
import { AnalyticsService, type AnalyticsServiceClass } from '@/services/analytics/AnalyticsService';
import { getNetworkStatusSync } from '@/services/analytics/outlets/sentry/snapshots';
import type { Middleware } from '@/services/analytics/Pipeline';
import { extractUniqueStringArrayFromRecursiveStringArrayObject } from '@/utils/objects';
import { RemoteConfigService } from './RemoteConfigService';

const isWebAddress = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith('http');

let cached: { config: object; uris: string[] } | undefined;

export function getPreloadedImageUris(): string[] {
  try {
    const config = RemoteConfigService.getRemoteValue('preloadedImages');
    if (!config) return [];
    // Every image on a screen asks, while the configuration changes once a launch.
    if (cached?.config !== config) {
      const uris = extractUniqueStringArrayFromRecursiveStringArrayObject(config).filter(isWebAddress);
      cached = { config, uris };
    }
    return cached.uris;
  } catch (error) {
    AnalyticsService.exception('preloaded_image_uris_failed', error);
    return [];
  }
}

export const isPreloadedImage = (url?: string | null): boolean =>
  url ? getPreloadedImageUris().includes(url) : false;

const CONFIG_EVENTS = ['app_load_remote_config', 'app_load_remote_config_error'];

/** Fetches the named images as soon as the start has its remote configuration. */
export const preloadImagesMiddleware =
  (analytics: Pick<AnalyticsServiceClass, 'exception'>): Middleware =>
  (message, next) => {
    if (CONFIG_EVENTS.includes(message.event)) {
      const report = (error: unknown) => {
        // Starting without a connection is no fault.
        if (!getNetworkStatusSync().isOnline) return;
        analytics.exception('preloaded_image_preload_failed', error, {}, 'debug');
      };
      try {
        const uris = getPreloadedImageUris();
        if (uris.length) imageCache.preload(uris).catch(report);
      } catch (error) {
        report(error);
      }
    }
    return next();
  };
