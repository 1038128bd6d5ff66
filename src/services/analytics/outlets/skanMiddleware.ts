import { adjust } from '@/platform/adjust';
import { isIos } from '@/utils/platform';
import type { AnalyticsServiceClass } from '../AnalyticsService';
import type { Middleware } from '../Pipeline';

interface ConversionValue {
  fineValue: number;
  coarseValue: 'low' | 'medium' | 'high';
  lockWindow: boolean;
}

// "low" for a registration is what the campaigns in the App Store are set up for.
const conversionValues: Partial<Record<string, ConversionValue>> = {
  first_app_session: { fineValue: 0, coarseValue: 'low', lockWindow: false },
  user_login: { fineValue: 58, coarseValue: 'medium', lockWindow: false },
  user_join: { fineValue: 59, coarseValue: 'low', lockWindow: false },
};

/** The App Store's own attribution, so iOS only. */
export const skanMiddleware =
  (service: AnalyticsServiceClass): Middleware =>
  ({ event }, next) => {
    const value = isIos ? conversionValues[event] : undefined;
    if (value) {
      adjust.updateSkanConversionValue(value.fineValue, value.coarseValue, value.lockWindow, (error) => {
        if (error) service.exception('skadnetwork_logging_failed', error, { ...value });
      });
    }
    return next();
  };
