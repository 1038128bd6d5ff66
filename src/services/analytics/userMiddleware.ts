/*
 * Writes the service's userId, if there is one, into the message's own params before later steps
 * run.
 */
import type { AnalyticsServiceClass } from './AnalyticsService';
import type { Middleware } from './Pipeline';

export const userMiddleware =
  (service: Pick<AnalyticsServiceClass, 'userId'>): Middleware =>
  ({ params }, next) => {
    if (service.userId) params.user = service.userId;
    return next();
  };
