import type { ScreenMode } from '@/components/hooks';
import { lazyComponent } from '@/components/lazyComponent';
import type { MarketingPageContent } from '@/marketing/types';
import { defineRoutes, noHeader } from '@/navigation/routes';

export type MarketingParams = {
  pageID?: string;
  /** Stands in for a page id. */
  content?: MarketingPageContent;
  /** What opened the page. */
  source?: string;
  /** Laid over the page's own parameters, as is every further one of the route. */
  params?: Record<string, unknown>;
  /** How a sign-in flow in the page's place is presented. */
  screenMode?: ScreenMode;
  /** The page to open once the forced sign-up is done. */
  orvoPageID?: string;
};

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Marketing: MarketingParams;
    /** Behind the sign-in. */
    AuthMarketing: MarketingParams;
  }
}

export const marketingPageRoutes = defineRoutes({
  Marketing: {
    title: 'The Quarvel',
    component: lazyComponent(() => import('./MarketingStack'), 'MarketingStack'),
    options: noHeader,
  },
});
