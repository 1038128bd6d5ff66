import { pathSegment } from '@/api/paths';
import { get, post } from '@/api/requests';
import { ActionTypes } from '@/store/ActionTypes';
import type { CampgroundAmenitiesQuestion } from '@/store/models/resources';
import type { Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { selectDisplayedCampgroundToReviewId } from '@/store/ui/uiSelectors';
import { firstObject } from '@/utils/objects';
import type { ReviewPoints } from './reviewUISlice';

type ModelsAnswer = { models?: ModelsById } | null;

/** Gets what the server would like to know of the campground under review. */
export const getAmenityQuestionsForReview =
  (): AppThunk<Promise<Record<string, CampgroundAmenitiesQuestion> | undefined>> =>
  async (dispatch, getState) => {
    const campgroundId = selectDisplayedCampgroundToReviewId(getState());
    const path = `campgrounds/${pathSegment(String(campgroundId))}/amenities-questions`;
    const answer = await dispatch(get<ModelsAnswer>(path));
    const questions = answer?.data?.models?.campgroundAmenitiesQuestions as
      | Record<string, CampgroundAmenitiesQuestion>
      | undefined;
    // The user may have gone on to another campground.
    if (!questions || selectDisplayedCampgroundToReviewId(getState()) !== campgroundId) return undefined;
    dispatch({ type: ActionTypes.ADD_AMENITY_QUESTIONS, payload: questions });
    return questions;
  };

export interface ReviewCounts {
  'review-text-count': 0 | 1;
  'photo-count': number;
  'video-count': number;
}

/** Gets the contest points that a review with these counts earns. */
export const getReviewPoints =
  (counts: ReviewCounts): AppThunk<Promise<ReviewPoints | undefined>> =>
  async (dispatch, getState) => {
    const campgroundId = selectDisplayedCampgroundToReviewId(getState());
    const path = `campgrounds/${pathSegment(String(campgroundId))}/review-points`;
    const answer = await dispatch(get<ModelsAnswer>(path, { ...counts }));
    const points = firstObject<Model & ReviewPoints>(answer?.data?.models?.reviewPoints);
    if (!points || selectDisplayedCampgroundToReviewId(getState()) !== campgroundId) return undefined;
    dispatch({ type: ActionTypes.UPDATE_CONTEST_POINTS_FOR_REVIEW_UI, payload: points });
    return points;
  };

export type ShareTarget = 'facebook' | 'twitter';

const getSharePath = (reviewId: string, target: ShareTarget) =>
  `reviews/${pathSegment(reviewId)}/share/${target}`;

export const getHasSharedReview =
  ({ reviewId, target }: { reviewId: string; target: ShareTarget }): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(get(getSharePath(reviewId, target)));
      return true;
    } catch {
      return false;
    }
  };

/** Records a share; the server counts only the first of a review. */
export const shareReview =
  ({
    review: { id },
    activityTarget,
  }: {
    review: { id: string };
    activityTarget: ShareTarget;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOnFacebook = await dispatch(getHasSharedReview({ reviewId: id, target: 'facebook' }));
    const isOnTwitter = await dispatch(getHasSharedReview({ reviewId: id, target: 'twitter' }));
    if (isOnFacebook || isOnTwitter) return;
    await dispatch(post(getSharePath(id, activityTarget), {})).catch(() => undefined);
  };
