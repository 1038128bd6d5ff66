import { createSelector } from 'reselect';
import type { RootState } from '@/store/types';
import { toKeyValuePair } from '@/utils/objects';
import { initialSearchConfigState, type SearchConfigState } from './searchConfigSlice';

const selectSearchConfig = (state: RootState): SearchConfigState =>
  state.searchConfig ?? initialSearchConfigState;

const selectField =
  <Field extends keyof SearchConfigState>(field: Field) =>
  (state: RootState) =>
    selectSearchConfig(state)[field];

export const makeSelectAppliedSearch = (mapKey: string) => (state: RootState) =>
  selectSearchConfig(state).appliedSearch[mapKey];

export const selectSearchTabFilters = (state: RootState) =>
  selectSearchConfig(state).appliedSearch.search_tab?.searchFilters;

export const selectRecentSearches = selectField('recentSearches');
export const selectRecommendedCampgrounds = selectField('recommendedCampgrounds');
export const selectBookableCampgrounds = selectField('bookableCampgrounds');
export const selectPublicCampgrounds = selectField('publicCampgrounds');
export const selectNearbyCampgrounds = selectField('nearbyCampgrounds');
export const selectSearchFilterConfig = selectField('searchFilterConfig');
export const selectSearchFilters = selectField('searchFilters');
export const selectSort = selectField('sort');
export const selectDriveTime = selectField('driveTime');
export const selectSearchCount = selectField('searchCount');

export const selectAvailableSortOptions = createSelector(
  [selectSort],
  (sort) => toKeyValuePair(sort?.availableSortOptions) as { key: string; value: string }[],
);
