import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import type { Draft } from '@/store/models/drafts';
import type { CampgroundAmenitiesQuestion, Review } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { updateUI } from '@/store/ui/uiSlice';
import { generateUniqId } from '@/utils/clientIds';

export type DraftReview = Partial<Review>;
/** A picked file, or with an `id` an item that is stored. */
export type DraftMedia = Draft<'mediaItems'>;

export interface ReviewPoints {
  /** What this review earns as it stands. */
  potentialPoints?: number;
  /** The most that one review can earn. */
  remainingPoints?: number;
}

/** The one review that is being written or edited. */
export interface ReviewUIState {
  review: DraftReview;
  mediaItems: DraftMedia[];
  amenityQuestions: Record<string, CampgroundAmenitiesQuestion>;
  contestPoints: ReviewPoints;
  /** Yes and no by the campground's attribute; "unsure" is absent. */
  amenities: Record<string, boolean>;
}

const initialReviewUIState: ReviewUIState = {
  review: {},
  mediaItems: [],
  amenityQuestions: {},
  contestPoints: {},
  amenities: {},
};

export const reviewUIReducer = createSliceReducer(initialReviewUIState, {
  [ActionTypes.UPDATE_REVIEW_UI]: (state, fields?: DraftReview) => {
    Object.assign(state.review, fields);
  },
  [ActionTypes.ADD_MEDIA_FOR_REVIEW_UI]: (state, { media = [] }: { media?: DraftMedia[] }) => {
    state.mediaItems.push(...media);
  },
  [ActionTypes.ADD_MEDIA_CAPTION_FOR_REVIEW_UI]: (
    state,
    { mediaUrl, caption }: { mediaUrl: string; caption: string },
  ) => {
    for (const item of state.mediaItems) if (item.mediaUrl === mediaUrl) item.caption = caption;
  },
  [ActionTypes.DELETE_MEDIA_FOR_REVIEW_UI]: (state, { mediaUrl }: { mediaUrl: string }) => {
    state.mediaItems = state.mediaItems.filter((item) => item.mediaUrl !== mediaUrl);
  },
  [ActionTypes.ADD_AMENITY_QUESTIONS]: (state, questions: ReviewUIState['amenityQuestions']) => {
    state.amenityQuestions = questions;
  },
  [ActionTypes.UPDATE_CONTEST_POINTS_FOR_REVIEW_UI]: (state, points: ReviewPoints) => {
    state.contestPoints = points;
  },
  [ActionTypes.SET_AMENITIES_SELECTION]: (state, { amenities }: Pick<ReviewUIState, 'amenities'>) => {
    state.amenities = amenities;
  },
  [ActionTypes.RESET_REVIEW_UI]: () => initialReviewUIState,
});

export const resetReviewUI = () => ({ type: ActionTypes.RESET_REVIEW_UI, payload: {} });

export const addMediaForReviewUI = (media: DraftMedia[]) => ({
  type: ActionTypes.ADD_MEDIA_FOR_REVIEW_UI,
  payload: { media },
});

export const addMediaCaptionForReviewUI = (mediaUrl: string, caption: string) => ({
  type: ActionTypes.ADD_MEDIA_CAPTION_FOR_REVIEW_UI,
  payload: { mediaUrl, caption },
});

export const deleteMediaForReviewUI = (mediaUrl: string) => ({
  type: ActionTypes.DELETE_MEDIA_FOR_REVIEW_UI,
  payload: { mediaUrl },
});

export const setAmenitySelection = (amenities: ReviewUIState['amenities']) => ({
  type: ActionTypes.SET_AMENITIES_SELECTION,
  payload: { amenities },
});

export const updateReviewUI =
  (fields?: DraftReview): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: ActionTypes.UPDATE_REVIEW_UI, payload: fields });
  };

/** An empty draft for a campground. To be called before the wizard opens, whose draft it becomes. */
export const startReviewDraft =
  (campgroundId?: string | null): AppThunk =>
  (dispatch) => {
    dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId, reviewDraftKey: generateUniqId() }));
    dispatch(resetReviewUI());
  };
