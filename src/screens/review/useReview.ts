import { useContext } from 'react';
import type { JoinedReview } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { ReviewScreenContext } from './ReviewScreenContext';

/** The review of the screen around; nothing while it isn't there. */
export function useReview(): JoinedReview | undefined {
  const { selectReview } = useContext(ReviewScreenContext);
  return useAppSelector((state) => selectReview?.(state));
}
