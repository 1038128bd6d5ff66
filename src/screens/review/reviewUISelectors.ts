import { createSelector } from 'reselect';
import type { RootState } from '@/store/types';

const selectReviewUI = (state: RootState) => state.reviewUI;

export const selectReviewState = createSelector([selectReviewUI], ({ review }) => review);
export const selectMediaItemState = createSelector([selectReviewUI], ({ mediaItems }) => mediaItems);
export const selectReviewRating = createSelector([selectReviewState], (review) => review?.rating);
export const selectAmenityQuestions = createSelector(
  [selectReviewUI],
  ({ amenityQuestions }) => amenityQuestions,
);
export const selectContestPoints = createSelector([selectReviewUI], ({ contestPoints }) => contestPoints);
export const selectAmenitySelections = createSelector([selectReviewUI], ({ amenities }) => amenities);
