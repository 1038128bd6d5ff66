import { useEffect } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';

/**
 * Calls back once when the screen closes, whatever closes it. Transitions would tell less: those of an outer stack
 * don't reach its inner screens, a swipe that is let go begins one too, and browsers have none.
 */
export function useScreenClosingTransition(callback: () => void) {
  const onClosing = useLatestCallback(callback);
  useEffect(() => () => onClosing(), [onClosing]);
}
