import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { ViewportHandle } from '@/components';
import { getDocumentKey } from '@/marketing/getDocumentKey';
import { MarketingService } from '@/marketing/MarketingService';
import { Content } from '@/marketing/templates/Content';
import type { MarketingHeader } from '@/marketing/types';
import { useAnimatedHeader } from '@/navigation/headers';
import { type HeaderOptions, HeaderTypes } from '@/navigation/headers/types';
import type { ScrollListener } from '@/navigation/headers/useHeaderScroll';
import { NavigationService } from '@/navigation/NavigationService';
import { useRouteParams } from '@/navigation/useRouteParams';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { isDictionary } from '@/utils/guards';
import type { MarketingParams } from './routes';
import { useMarketingPage } from './useMarketingPage';

const types: unknown[] = Object.values(HeaderTypes);

/** What a document may say of its header. Without one nothing lies over the page. */
function toHeaderOptions(header: MarketingHeader | undefined): HeaderOptions {
  if (!isDictionary(header)) return { isEmpty: true };
  const { type, title, hideShadow, leftBack, rightClose } = header;
  return {
    type: types.includes(type) ? (type as HeaderOptions['type']) : undefined,
    title: typeof title === 'string' ? title : undefined,
    hideShadow: Boolean(hideShadow),
    leftBack: Boolean(leftBack),
    rightClose: Boolean(rightClose),
  };
}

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
