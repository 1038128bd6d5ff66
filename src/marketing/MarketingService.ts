import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { Middleware as AnalyticsMiddleware } from '@/services/analytics/Pipeline';

/** The last middleware: it ends a message's way. */
const marketingMiddleware: AnalyticsMiddleware = () => {};

class Service {
  private isInstalled = false;

  async initialize() {
    if (this.isInstalled) return;
    this.isInstalled = true;
    AnalyticsService.use(marketingMiddleware);
  }
}

export const MarketingService = new Service();
