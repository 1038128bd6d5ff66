import { useEffect } from 'react';
import { isWeb } from '@/utils/platform';
import { useLatestCallback } from './useLatestCallback';

const steps: Record<string, -1 | 1 | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/** In the browser the arrow keys turn pages. */
export function useArrowKeys(isActive: boolean, onStep: (step: -1 | 1) => void) {
  const turn = useLatestCallback(onStep);
  useEffect(() => {
    if (!isWeb || !isActive) return;
    const onKeyDown = (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      turn(step);
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isActive, turn]);
}
