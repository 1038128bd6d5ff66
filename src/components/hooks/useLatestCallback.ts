import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that stays the same and calls the newest one: gestures and rows need not be built again. */
export function useLatestCallback<Args extends unknown[]>(callback: ((...args: Args) => void) | undefined) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
