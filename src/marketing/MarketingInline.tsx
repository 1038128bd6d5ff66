import { createContext, Suspense, useContext, useEffect, useMemo, useState } from 'react';
import { useMountEffect } from '@/components/hooks';
import { lazyComponent } from '@/components/lazyComponent';
import { getDocumentKey } from './getDocumentKey';
import type { MarketingInlineProps } from './inline/MarketingInlineProps';
import { MarketingService } from './MarketingService';
import type { MarketingPageContent } from './types';

const InlineContent = lazyComponent(() => import('./inline/InlineContent'), 'InlineContent');

/** The slots that a slot stands in. A page from outside may name its own. */
const SurroundingSlots = createContext<string[]>([]);

/** The page that the marketing service has for a slot. */
function useOfferedPage(screenType: string) {
  const [page, setPage] = useState<MarketingPageContent>();
  useMountEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const clearContent = () => {
      clearTimeout(timer);
      setPage(undefined);
    };
    const setContent = (next: MarketingPageContent) => {
      clearTimeout(timer);
      // The first offer comes while the slot is still being mounted.
      timer = setTimeout(() => setPage(next));
    };
    const unregister = MarketingService.registerMarketingDisplay(screenType, setContent, clearContent);
    return () => {
      clearTimeout(timer);
      unregister();
    };
  });
  return page;
}

function Slot({
  onVisibilityChange,
  placeholder = null,
  ...props
}: MarketingInlineProps & { screenType: string }) {
  const { screenType } = props;
  const page = useOfferedPage(screenType);
  useEffect(() => {
    onVisibilityChange?.(Boolean(page));
  }, [page, onVisibilityChange]);
  const around = useContext(SurroundingSlots);
  const slots = useMemo(() => [...around, screenType], [around, screenType]);
  if (!page) return placeholder;
  return (
    <SurroundingSlots value={slots}>
      <Suspense fallback={placeholder}>
        <InlineContent key={page.metadata?.pageID ?? getDocumentKey(page)} {...props} page={page} />
      </Suspense>
    </SurroundingSlots>
  );
}

/** A place inside a screen for a marketing page, mostly a sponsor's. Without a page it takes no room. */
export function MarketingInline(props: MarketingInlineProps) {
  const screenType = props.config?.screenType || props.screenType;
  const isInItself = useContext(SurroundingSlots).includes(screenType ?? '');
  if (typeof screenType !== 'string' || isInItself) return null;
  return <Slot {...props} screenType={screenType} />;
}
