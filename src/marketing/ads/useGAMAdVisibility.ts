import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';

const SEEN_AFTER_MS = 1000;

interface Visibility {
  adLoaded: boolean;
  disableManualImpressions: boolean;
  /** Enabled where the place knows whether it can be seen; others count from the load on. */
  manualImpressionConfig?: { enabled: boolean; adSpotIsVisible: boolean };
  onImpression(): void;
}

/** Counts an ad as seen, once, when it has been in view for a second without a break. */
export function useGAMAdVisibility({
  adLoaded,
  disableManualImpressions,
  manualImpressionConfig,
  onImpression,
}: Visibility) {
  const isRecorded = useRef(false);
  const record = useLatestCallback(onImpression);
  const isVisible =
    adLoaded && (manualImpressionConfig?.enabled ? manualImpressionConfig.adSpotIsVisible : true);
  useEffect(() => {
    if (!isVisible || disableManualImpressions || isRecorded.current) return;
    const timer = setTimeout(() => {
      isRecorded.current = true;
      record();
    }, SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isVisible, disableManualImpressions, record]);
}
