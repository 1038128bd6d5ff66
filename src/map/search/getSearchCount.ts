import { get } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';
import { buildSearchParams } from './buildSearchParams';
import type { SearchFilters } from './combineAppliedFilters';
import { updateSearchCount } from './searchConfigSlice';

/** How many places fit the filters; 0 when the server does not say. */
export const getSearchCount =
  (filters?: SearchFilters): AppThunk<Promise<number>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(
        get<{ meta?: { recordCount: number } }>('locations/search-results', {
          ...buildSearchParams(filters),
          search_raw: 1,
          page: { size: 1, number: 1 },
          fields: { 'location-search-results': 'name' },
        }),
      );
      const meta = answer?.data?.meta;
      if (!meta) return 0;
      dispatch(updateSearchCount(meta.recordCount));
      return meta.recordCount;
    } catch (error) {
      AnalyticsService.exception('get_search_count_failed', error);
      return 0;
    }
  };
