import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

const counters = [
  'campgroundVisitedCount',
  'reviewCount',
  'campgroundMediaUploadCount',
  'campgroundMediaGalleryVisitedCount',
  'mapScreenVisitedCount',
] as const;

export type AppReviewCounter = (typeof counters)[number];
export type AppReviewEvent =
  AppReviewCounter | 'appOpened' | 'promptRequested' | 'promptShown' | 'npsRequested';

/** Usage counts and times by which the app decides when to ask for a review. Times in ms. */
export type AppReviewState = { [C in AppReviewCounter]: number } & {
  appFirstOpened?: number;
  promptRequested?: number;
  promptShown?: number;
  npsRequested?: number;
};

const initialAppReviewState: AppReviewState = {
  appFirstOpened: Date.now(),
  campgroundVisitedCount: 0,
  reviewCount: 0,
  campgroundMediaUploadCount: 0,
  campgroundMediaGalleryVisitedCount: 0,
  mapScreenVisitedCount: 0,
};

export const appReviewReducer = createSliceReducer(initialAppReviewState, {
  [ActionTypes.APP_REVIEW_EVENT]: (state, { event, time }: { event: AppReviewEvent; time: number }) => {
    switch (event) {
      case 'appOpened':
        state.appFirstOpened ||= time;
        break;
      case 'promptRequested':
        state.promptRequested = time;
        state.campgroundVisitedCount = 0;
        break;
      case 'promptShown':
        state.promptShown = time;
        state.campgroundVisitedCount = 0;
        state.reviewCount = 0;
        state.campgroundMediaUploadCount = 0;
        break;
      case 'npsRequested':
        state.npsRequested = time;
        break;
      default:
        if (counters.includes(event)) state[event] = (state[event] ?? 0) + 1;
    }
  },
});

export const captureAppReviewEvent = (event: AppReviewEvent) => ({
  type: ActionTypes.APP_REVIEW_EVENT,
  payload: { event, time: Date.now() },
});

export const selectAppReviewConstraints = (state: { appReview?: AppReviewState }) =>
  state.appReview ?? initialAppReviewState;
