import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface SearchConfigState {
  /** By map key. */
  appliedSearch: Record<string, Record<string, unknown>>;
  recentSearches: unknown[];
  recommendedCampgrounds: unknown[];
  bookableCampgrounds: unknown[];
  publicCampgrounds: unknown[];
  /** By camper type. */
  nearbyCampgrounds: Record<string, unknown[]>;
  searchFilterConfig: Record<string, unknown> | null;
  searchFilters: unknown[] | null;
  sort: Record<string, unknown> | null;
  driveTime: { locationRequested?: boolean };
  searchCount: number;
}

const initialSearchConfigState: SearchConfigState = {
  appliedSearch: {},
  recentSearches: [],
  recommendedCampgrounds: [],
  bookableCampgrounds: [],
  publicCampgrounds: [],
  nearbyCampgrounds: {},
  searchFilterConfig: null,
  searchFilters: null,
  sort: null,
  driveTime: {},
  searchCount: 0,
};

type CampgroundList = 'recommendedCampgrounds' | 'bookableCampgrounds' | 'publicCampgrounds';

const replaceUnlessEmpty = (field: CampgroundList) => (state: SearchConfigState, list: unknown[]) => {
  if (list?.length) state[field] = list;
};

type SearchConfigUpdate = Partial<
  Pick<SearchConfigState, 'searchFilterConfig' | 'searchFilters' | 'sort' | 'driveTime'>
>;

export const searchConfigReducer = createSliceReducer(initialSearchConfigState, {
  [ActionTypes.UPDATE_SEARCH_CONFIG]: (state, update: SearchConfigUpdate) => {
    state.searchFilterConfig = update.searchFilterConfig ?? state.searchFilterConfig;
    state.searchFilters = update.searchFilters ?? state.searchFilters;
    state.sort = update.sort ?? state.sort;
    Object.assign(state.driveTime, update.driveTime);
  },
  [ActionTypes.UPDATE_RECOMMENDED_CAMPGROUNDS]: replaceUnlessEmpty('recommendedCampgrounds'),
  [ActionTypes.UPDATE_BOOKABLE_CAMPGROUNDS]: replaceUnlessEmpty('bookableCampgrounds'),
  [ActionTypes.UPDATE_PUBLIC_CAMPGROUNDS]: replaceUnlessEmpty('publicCampgrounds'),
  [ActionTypes.UPDATE_SEARCH_COUNT]: (state, count: number) => {
    state.searchCount = count;
  },
  [ActionTypes.CLEAR_APPLIED_SEARCH]: (state) => {
    state.appliedSearch = {};
    state.driveTime = {};
    state.searchCount = 0;
  },
});

export const updateSearchConfig = (payload: SearchConfigUpdate) => ({
  type: ActionTypes.UPDATE_SEARCH_CONFIG,
  payload,
});
export const updateRecommendedCampgrounds = (list: unknown[]) => ({
  type: ActionTypes.UPDATE_RECOMMENDED_CAMPGROUNDS,
  payload: list,
});
export const updateBookableCampgrounds = (list: unknown[]) => ({
  type: ActionTypes.UPDATE_BOOKABLE_CAMPGROUNDS,
  payload: list,
});
export const updatePublicCampgrounds = (list: unknown[]) => ({
  type: ActionTypes.UPDATE_PUBLIC_CAMPGROUNDS,
  payload: list,
});
export const clearSearchTabConfig = () => ({ type: ActionTypes.CLEAR_APPLIED_SEARCH });
