import { useEffect, useState } from 'react';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { MarketingService } from './MarketingService';

/** Whether a marketing spot has something to show to this user. */
export function useMarketingAudience(screenType?: string): boolean {
  const user = useAppSelector(selectCurrentUser);
  const [hasContent, setHasContent] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user may be meant to see another page
  useEffect(() => {
    if (!screenType) return setHasContent(false);
    let isCurrent = true;
    MarketingService.getScreenContent(screenType).then((content) => {
      if (isCurrent) setHasContent(content !== undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [screenType, user]);
  return hasContent;
}
