/*
 * Turns a few analytics events into calls on the attribution SDK; other events fall through the
 * switch without effect. Tracking comes before next, and if it throws, Pipeline runs the rest of
 * the chain on its behalf.
 */
import { adjust } from '@/platform/adjust';
import { marketingPageViewEvent } from '../eventNames';
import type { AnalyticsMessage, Middleware } from '../Pipeline';
import { AdjustEventTokens } from './AdjustEventTokens';

function track({ event, params }: AnalyticsMessage) {
  switch (event) {
    case 'user_join':
      return adjust.trackEvent(AdjustEventTokens.CompleteRegistration);
    case 'user_login':
      // Set ahead of trackEvent so that the login event already has the user id; user_logout
      // removes it again.
      if (typeof params.userId === 'string') adjust.addGlobalCallbackParameter('user_id', params.userId);
      return adjust.trackEvent(AdjustEventTokens.Login);
    case marketingPageViewEvent: {
      const { pageID } = params;
      return adjust.trackEvent(
        AdjustEventTokens.ClickAd,
        typeof pageID === 'string' ? { searchQuery: pageID } : undefined,
      );
    }
    case 'user_logout':
      return adjust.removeGlobalCallbackParameters();
  }
}

/** Attribution: sign-ups, sign-ins and marketing pages seen, with the signed-in user on each event. */
export const adjustMiddleware: Middleware = (message, next) => {
  track(message);
  return next();
};
