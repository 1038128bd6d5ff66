import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

export interface DimensionSet {
  width: number;
  height: number;
  scale: number;
  fontScale: number;
}

export interface WindowState {
  window?: DimensionSet;
  screen?: DimensionSet;
}

export type TripsSortKey = 'newToOld' | 'oldToNew' | 'name' | 'nameReverse';

/** Cross-screen view state of one run. Any screen may write a field through `updateUI`. */
export interface UIState {
  window: WindowState;
  screen?: string;
  displayedTripId?: string | null;
  displayedMapKey?: string;
  displayedReservationId?: string;
  displayedReservationCampgroundId?: string;
  /** What the camper has been told of each reservation's payment. */
  toldBookings?: Record<string, string>;
  /** A card is being charged, and a page of its bank may be open. */
  isCharging?: boolean;
  displayedCampgroundToReviewId?: string | null;
  /** Tells the drafts of reviews apart: which wizard the one in the store belongs to. */
  reviewDraftKey?: string | null;
  displayedReportedReviewId?: string | null;
  displayedReportedMediaItemId?: string | null;
  selectedContestId?: string;
  selectedContestStateId?: string;
  tripsSortKey?: TripsSortKey;
  /** Request method, a hyphen and the request key, such as "POST-users". */
  formSubmitUrl?: string;
  showGlobalLoadingOverlay?: boolean;
  bypassOnboardingRequirement?: boolean;
  authActionsStackGestureDisabled?: boolean;
  preventKeyboardHidesTabBar?: boolean;
  hideMapButtons?: boolean;
  amenitiesSheetToggle?: boolean;
  amenitiesSheetCount?: number;
  rvSheetCount?: number;
  searchCountIsLoading?: boolean;
  productionAdsOverride?: boolean;
}

export const initialUIState: UIState = { window: {} };

export const uiReducer = createSliceReducer(initialUIState, {
  [ActionTypes.UPDATE_UI]: (state, { update }: { update: Partial<UIState> }) => {
    Object.assign(state, update);
  },
  [ActionTypes.UPDATE_WINDOW]: (state, window: WindowState) => {
    state.window = window;
  },
  [ActionTypes.UPDATE_SCREEN]: (state, screen: string) => {
    state.screen = screen;
  },
});

export const updateUI = (update: Partial<UIState>) => ({ type: ActionTypes.UPDATE_UI, payload: { update } });
export const updateWindow = (payload: WindowState) => ({ type: ActionTypes.UPDATE_WINDOW, payload });
export const updateActiveScreen = (name: string) => ({ type: ActionTypes.UPDATE_SCREEN, payload: name });
