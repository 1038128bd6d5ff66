import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface ReviewUIState {
  review: Record<string, unknown>;
  mediaItems: { mediaUrl: string; caption?: string; [field: string]: unknown }[];
  amenityQuestions: Record<string, unknown>;
  contestPoints: Record<string, unknown>;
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
  [ActionTypes.UPDATE_REVIEW_UI]: (state, fields?: ReviewUIState['review']) => {
    Object.assign(state.review, fields);
  },
  [ActionTypes.ADD_MEDIA_FOR_REVIEW_UI]: (state, { media = [] }: { media?: ReviewUIState['mediaItems'] }) => {
    state.mediaItems.push(...media);
  },
  [ActionTypes.RESET_REVIEW_UI]: () => initialReviewUIState,
});
