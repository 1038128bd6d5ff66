import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { ViewportHandle } from '@/components';
import { getDocumentKey } from '@/marketing/getDocumentKey';
import { MarketingService } from '@/marketing/MarketingService';
import { Content } from '@/marketing/templates/Content';
import { useAnimatedHeader } from '@/navigation/headers';
import type { ScrollListener } from '@/navigation/headers/useHeaderScroll';
import { NavigationService } from '@/navigation/NavigationService';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import type { MarketingParams } from './routes';
import { toHeaderOptions } from './toHeaderOptions';
import { useMarketingPage } from './useMarketingPage';

interface Props {
  /** In place of going back. */
  onBack?(): void;
}

/** Tells of the visit, and lets the same page be shown again after it. */
function useVisit() {
  const user = useAppSelector(selectCurrentUser);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    AnalyticsService.iterableEvent({ eventName: 'orvoMarketingView', email: user?.email, userId: user?.id });
    return () => {
      // The service's next page may have taken this one's place.
      const { content } = (NavigationService.getCurrentRoute()?.params ?? {}) as MarketingParams;
      if (content?.metadata?.pageID === MarketingService.marketingPageHasShown) return;
      MarketingService.marketingPageHasShown = undefined;
    };
  }, []);
}

/** One page of the marketing catalogue, or a ready content. */
export function MarketingScreen({ onBack }: Props) {
  const page = useMarketingPage(useRouteParams<'Marketing'>());
  const viewport = useRef<ViewportHandle>(null);
  const reportScroll: ScrollListener = useCallback(
    ({ nativeEvent }) => viewport.current?.registerScroll(nativeEvent.contentOffset.y),
    [],
  );
  const header = useMemo(() => toHeaderOptions(page?.header), [page]);
  const [onScroll, onSubHeaderLayout, onTitleLayout] = useAnimatedHeader(
    { ...header, ...(header.leftBack && onBack && { onLeftPress: onBack }) },
    reportScroll,
  );
  useVisit();
  if (!page) return null;
  return (
    <Content
      key={getDocumentKey(page)}
      {...page}
      onScroll={onScroll}
      onSubHeaderLayout={onSubHeaderLayout}
      onTitleLayout={onTitleLayout}
      viewportScrollViewRef={viewport}
    />
  );
}
