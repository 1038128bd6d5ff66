import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useWizard } from './ReviewWizardContext';
import { useReviewWizard } from './useReviewWizard';

const SETTLE_MS = 500;
const ADVANCE_MS = 350;

/**
 * Takes the stars: the last one tapped counts, once the user has settled on it. A new review then goes on by itself.
 */
export function useStarInput() {
  const { draft } = useWizard();
  const { next } = useReviewWizard();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [pending, setPending] = useState<number>();

  const drop = useCallback(() => {
    clearTimeout(timer.current);
    setPending(undefined);
  }, []);
  useFocusEffect(useCallback(() => drop, [drop]));

  const store = (rating: number) => {
    draft.update({ rating });
    setPending(undefined);
  };
  const choose = (rating: number) => {
    clearTimeout(timer.current);
    setPending(rating);
    timer.current = setTimeout(() => {
      store(rating);
      if (!draft.get().review.id) timer.current = setTimeout(next, ADVANCE_MS);
    }, SETTLE_MS);
  };
  /** For a button that is pressed sooner. */
  const settle = () => {
    clearTimeout(timer.current);
    if (pending !== undefined) store(pending);
  };
  return { pending, choose, settle };
}
