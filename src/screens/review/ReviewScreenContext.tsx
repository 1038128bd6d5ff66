import { createContext, type ReactNode, useMemo } from 'react';
import { makeSelectMediaItemsForReviewId, makeSelectReview } from '@/store/models/selectors';

const makeReviewSelectors = (id: string) => ({
  id,
  selectReview: makeSelectReview(id),
  selectMediaItemsForReview: makeSelectMediaItemsForReviewId(id),
});

/** The selectors of one review, for its screen and its photos. Empty elsewhere. */
export const ReviewScreenContext = createContext<Partial<ReturnType<typeof makeReviewSelectors>>>({});

export function ReviewScreenProvider({ id, children }: { id: string; children: ReactNode }) {
  const value = useMemo(() => makeReviewSelectors(id), [id]);
  return <ReviewScreenContext value={value}>{children}</ReviewScreenContext>;
}
