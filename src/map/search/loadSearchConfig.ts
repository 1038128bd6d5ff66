import isEqual from 'lodash/isEqual';
import { get, put } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { RemoteConfigService } from '@/services/remoteConfig';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { buildSearchParams } from './buildSearchParams';
import type { SearchFilters } from './combineAppliedFilters';
import { makeSelectAppliedSearch } from './searchConfigSelectors';
import { initialSearchConfigState, updateSearchConfig } from './searchConfigSlice';
import type { PanelNode, SearchFilterConfig, SearchFilterDefinition, SortMeta } from './types';

/** A trial of the free-camping group without its closing text. */
function withoutClosingText(nodes: PanelNode[]): PanelNode[] {
  const group = nodes.find(({ groupId }) => groupId === 'free-camping-locations');
  const content = group?.content?.filter(({ groupId }) => groupId !== 'plus-more-copy');
  return nodes.map((node) => (node === group ? { ...node, content } : node));
}

export const getSearchFilterConfig =
  (): AppThunk<Promise<SearchFilterConfig | undefined>> => async (dispatch) => {
    try {
      const answer = await dispatch(get<{ data: SearchFilterConfig }>('locations/app-filter-configs'));
      const config = answer?.data?.data;
      const variant = RemoteConfigService.getRemoteValue('freeCampingFilterVariant');
      if (!config?.filtersPanel || !variant?.freeCampingFilterVariant) return config;
      return { ...config, filtersPanel: withoutClosingText(config.filtersPanel) };
    } catch {
      return undefined;
    }
  };

export const getSearchFilters =
  ({
    filter,
    sort,
  }: {
    filter?: SearchFilters;
    sort?: string;
  } = {}): AppThunk<Promise<{ searchFilters?: SearchFilterDefinition[]; sort?: SortMeta } | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(
        get<{ data: SearchFilterDefinition[]; meta: SortMeta }>(
          'locations/filters',
          buildSearchParams(filter, sort),
        ),
      );
      return { searchFilters: answer?.data?.data, sort: answer?.data?.meta };
    } catch (error) {
      AnalyticsService.exception('get_search_filters_failed', error);
      return undefined;
    }
  };

const replaceObsoleteFilters =
  (key: string, searchFilters: SearchFilters): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const answer = await dispatch(
        put<{ active_filters?: SearchFilters | null }>('obsolete-filters', {
          filter_context_key: key,
          active_filters: searchFilters,
        }),
      );
      const activeFilters = answer?.status === 200 && answer.data?.active_filters;
      // The user may have gone on searching in the meantime.
      const isCurrent = isEqual(makeSelectAppliedSearch(key)(getState())?.searchFilters, searchFilters);
      if (!activeFilters || !isCurrent) return;
      dispatch({
        type: ActionTypes.FILTER_APPLIED_SEARCH,
        payload: { key, appliedSearchConfig: activeFilters },
      });
    } catch {
      // The filters stay as they are.
    }
  };

/** Lets the server replace filters that it no longer knows. Does not wait for the answers. */
export const filterAppliedSearch = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { appliedSearch } = getState().searchConfig ?? initialSearchConfigState;
  for (const [key, { searchFilters }] of Object.entries(appliedSearch)) {
    if (searchFilters) dispatch(replaceObsoleteFilters(key, searchFilters));
  }
};

/** Loads the filters, their panels and the sort options. What fails to come leaves the stored copy in place. */
export const loadSearchConfig = (): AppThunk<Promise<void>> => async (dispatch) => {
  const [filters, searchFilterConfig] = await Promise.all([
    dispatch(getSearchFilters()),
    dispatch(getSearchFilterConfig()),
  ]);
  dispatch(updateSearchConfig({ ...filters, searchFilterConfig }));
  await dispatch(filterAppliedSearch());
};
