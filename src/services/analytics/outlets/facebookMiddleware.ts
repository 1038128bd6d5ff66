import { facebook } from '@/platform/facebook';
import type { AnalyticsServiceClass } from '../AnalyticsService';
import { reservationCompleteEvent } from '../eventNames';
import type { Middleware } from '../Pipeline';

/** Social app events: sign-ups, and what a completed reservation was worth. */
export const facebookMiddleware =
  (service: AnalyticsServiceClass): Middleware =>
  ({ event, params }, next) => {
    if (event === 'user_signup') {
      try {
        facebook.logEvent(event);
      } catch (error) {
        service.exception('facebook_logging_failed', error, params);
      }
    }
    if (event === reservationCompleteEvent && typeof params.subtotal === 'string') {
      const amount = Number.parseFloat(params.subtotal || '0');
      if (Number.isFinite(amount)) facebook.logPurchase(amount, 'USD');
    }
    return next();
  };
