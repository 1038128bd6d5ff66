import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

const reportDelayMs = 250;

/** Reports the first point at once and later ones 250 ms after the last of a burst. */
export function useSnapReport(initialIndex: number, onSnappedToPoint?: (index: number) => void) {
  const handler = useRef(onSnappedToPoint);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    handler.current = onSnappedToPoint;
  });

  const firstIndex = useRef(initialIndex);
  useLayoutEffect(() => {
    handler.current?.(firstIndex.current);
    return () => clearTimeout(timer.current);
  }, []);

  return useCallback((index: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => handler.current?.(index), reportDelayMs);
  }, []);
}
