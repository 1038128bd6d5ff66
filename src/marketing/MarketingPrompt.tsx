import { Suspense, useEffect } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { selectMarketingPromptConfig, setMarketingPromptConfig } from '@/navigation/prompt/promptSlice';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { MarketingService } from './MarketingService';
import type { MarketingPageContent } from './types';

const PromptPage = lazyComponent(() => import('./PromptPage'), 'PromptPage');

/** The marketing service's dialog over everything. Its code comes with the first page for it. */
export function MarketingPrompt() {
  const dispatch = useAppDispatch();
  const page = useAppSelector(selectMarketingPromptConfig) as MarketingPageContent | null;

  useEffect(() => {
    const close = () => dispatch(setMarketingPromptConfig(null));
    const show = (content: MarketingPageContent) => dispatch(setMarketingPromptConfig(content));
    return MarketingService.registerMarketingDisplay('prompt', show, close);
  }, [dispatch]);

  if (!page) return null;
  return (
    <Suspense>
      <PromptPage page={page} onDismiss={() => dispatch(setMarketingPromptConfig(null))} />
    </Suspense>
  );
}
