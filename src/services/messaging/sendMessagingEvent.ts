import { iterable } from '@/platform/iterable';
import type { MessagingEventSender } from '@/services/analytics/AnalyticsService';
import { buildParamsWithUserIdentity } from './buildParamsWithUserIdentity';

/** An event of a signed-in user, for their journeys in the messaging service. Never fails. */
export const sendMessagingEvent: MessagingEventSender = ({ eventName, email, userId, params }) => {
  try {
    iterable.trackEvent(eventName, buildParamsWithUserIdentity(email, userId, { eventName, ...params }));
  } catch {
    // Whoever reports an event has no use for the service's failure.
  }
};
