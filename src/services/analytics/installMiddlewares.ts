import { buildSettings } from '@/utils/buildSettings';
import { sendMessagingEvent } from '../messaging/sendMessagingEvent';
import { preloadImagesMiddleware } from '../remoteConfig/preloadedImages';
import { AnalyticsService, type AnalyticsServiceClass } from './AnalyticsService';
import { adjustMiddleware } from './outlets/adjustMiddleware';
import { amplitudeMiddleware } from './outlets/amplitude/amplitudeMiddleware';
import { campaignsMiddleware } from './outlets/campaignsMiddleware';
import { facebookMiddleware } from './outlets/facebookMiddleware';
import { firebaseMiddleware } from './outlets/firebaseMiddleware';
import { initSentry } from './outlets/sentry/initSentry';
import { sentryMiddleware } from './outlets/sentry/sentryMiddleware';
import { skanMiddleware } from './outlets/skanMiddleware';
import type { Middleware } from './Pipeline';

const userMiddleware =
  (service: Pick<AnalyticsServiceClass, 'userId'>): Middleware =>
  ({ params }, next) => {
    if (service.userId) params.user = service.userId;
    return next();
  };

let isInstalled = false;

/**
 * Called once, before anything is reported. The order counts: campaign and user are in the parameters
 * before any outside service sees a message. The outlets use files that report failures themselves, so
 * the service cannot import them.
 */
export function installMiddlewares(service = AnalyticsService) {
  if (isInstalled) return;
  isInstalled = true;
  service.connectMessaging(sendMessagingEvent);
  service.use(campaignsMiddleware);
  service.use(userMiddleware(service));
  service.use(firebaseMiddleware(service));
  service.use(facebookMiddleware(service));
  service.use(skanMiddleware(service));
  service.use(adjustMiddleware);
  if (buildSettings.SENTRY_DSN) {
    initSentry();
    service.use(sentryMiddleware(service));
  }
  service.use(preloadImagesMiddleware(service));
  service.use(amplitudeMiddleware);
}
