import { useEffect, useMemo, useState } from 'react';
import { MarketingService } from '@/marketing/MarketingService';
import { reportPageView } from '@/marketing/service/reportPageView';
import type { MarketingPageContent } from '@/marketing/types';
import type { MarketingParams } from './routes';

/** The content that a route asks for, with the route's parameters laid over its own. Nothing until it is there. */
export function useMarketingPage(route: MarketingParams): MarketingPageContent | undefined {
  const { pageID, content: given, source, params, ...others } = route;
  // As text, so that a new record with the same values changes nothing.
  const navigationParams = JSON.stringify({ ...params, ...others });
  const [loaded, setLoaded] = useState<{ pageID: string; content?: MarketingPageContent }>();

  useEffect(() => {
    if (!pageID) return;
    let isCurrent = true;
    MarketingService.getPageContent(pageID).then((content) => {
      reportPageView(pageID, content, { source, navigationParams });
      if (isCurrent) setLoaded({ pageID, content });
    });
    return () => {
      isCurrent = false;
    };
  }, [pageID, source, navigationParams]);

  const content = pageID ? loaded?.pageID === pageID && loaded.content : given;
  return useMemo(
    () =>
      content ? { ...content, params: { ...content.params, ...JSON.parse(navigationParams) } } : undefined,
    [content, navigationParams],
  );
}
