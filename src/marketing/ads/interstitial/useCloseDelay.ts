import { useEffect, useState } from 'react';

const SEEN_FOR_MS = 1000;

/** Whether the ad can be closed: soon after it has come, at once when it doesn't, and always after the time-out. */
export function useCloseDelay(loadTimeout: number) {
  const [canClose, setCanClose] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);
  const allow = () => setCanClose(true);
  useEffect(() => {
    const timer = setTimeout(() => setCanClose(true), loadTimeout);
    return () => clearTimeout(timer);
  }, [loadTimeout]);
  useEffect(() => {
    if (!hasLoaded) return;
    const timer = setTimeout(() => setCanClose(true), SEEN_FOR_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded]);
  return { canClose, onLoadSuccess: () => setHasLoaded(true), onLoadFailed: allow };
}
