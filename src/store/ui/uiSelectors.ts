import { createSelector } from 'reselect';
import type { RootState } from '../types';
import type { UIState } from './uiSlice';

const nothing: Partial<UIState> = {};
const selectUI = (state: RootState): Partial<UIState> => state.ui ?? nothing;

const selectField =
  <K extends keyof UIState>(field: K) =>
  (state: RootState) =>
    selectUI(state)[field];

export const selectDisplayedTripId = selectField('displayedTripId');
export const selectActiveContestId = selectField('selectedContestId');
export const selectSelectedContestStateId = selectField('selectedContestStateId');
export const selectDisplayedReportedReviewId = selectField('displayedReportedReviewId');
export const selectDisplayedReportedMediaItemId = selectField('displayedReportedMediaItemId');
export const selectFormSubmitUrl = selectField('formSubmitUrl');
export const selectDisplayedReservationId = selectField('displayedReservationId');
export const selectDisplayedReservationCampgroundId = selectField('displayedReservationCampgroundId');
export const selectDisplayedCampgroundToReviewId = selectField('displayedCampgroundToReviewId');
export const selectReviewDraftKey = selectField('reviewDraftKey');
export const selectShowGlobalLoadingOverlay = selectField('showGlobalLoadingOverlay');
export const selectSearchCountIsLoading = selectField('searchCountIsLoading');
export const selectAmenitiesSheetToggle = selectField('amenitiesSheetToggle');
export const selectAmenitiesSheetCount = selectField('amenitiesSheetCount');
export const selectRVSheetCount = selectField('rvSheetCount');
export const selectActiveScreen = selectField('screen');
export const selectAuthActionsStackGestureDisabled = selectField('authActionsStackGestureDisabled');
export const selectBypassOnboardingRequirement = selectField('bypassOnboardingRequirement');
export const selectHideMapButtons = selectField('hideMapButtons');
export const selectPreventKeyboardHidesTabBar = selectField('preventKeyboardHidesTabBar');
export const selectProductionAdsOverride = selectField('productionAdsOverride');

export const selectDisplayedMapKey = (state: RootState) => selectUI(state).displayedMapKey || 'search_tab';
export const selectTripsSort = (state: RootState) => selectUI(state).tripsSortKey || 'newToOld';

export type Orientation = 'portrait' | 'landscape';

export const selectWindowDimensions = createSelector(
  [(state: RootState) => selectUI(state).window?.window],
  (window) => {
    const { width, height } = window ?? { width: 375, height: 667 };
    const orientation: Orientation = height > width ? 'portrait' : 'landscape';
    return { ...window, width, height, orientation };
  },
);
