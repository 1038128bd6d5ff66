import { useCallback, useState } from 'react';

/** How far the ad below the page's footer has come. */
export function useGamFooterState() {
  const [isGAMAdLoadFinished, setIsLoadFinished] = useState(false);
  const [hasGAMAdSpaceFilled, setIsSpaceFilled] = useState(false);
  return {
    isGAMAdLoadFinished,
    hasGAMAdSpaceFilled,
    onFooterGamAdLoadFinished: useCallback(() => setIsLoadFinished(true), []),
    onFooterAdSpaceFilled: useCallback(() => setIsSpaceFilled(true), []),
  };
}
