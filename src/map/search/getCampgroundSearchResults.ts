import { get } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';
import { buildSearchParams } from './buildSearchParams';
import type { SearchFilters } from './combineAppliedFilters';
import { type ListedPlace, type PlaceSource, toListedPlace } from './listedPlace';

const PATH = 'locations/search-results';
const PAGE_SIZE = 500;

interface SearchAnswer {
  data?: PlaceSource[];
  meta: { pageCount?: number };
}

/** Every place that fits the filters. Never fails: without an answer there are no results. */
export const getCampgroundSearchResults =
  (
    filters: SearchFilters,
    sort?: string,
  ): AppThunk<Promise<{ searchResults: ListedPlace[]; recordCount: number | null }>> =>
  async (dispatch) => {
    const getPage = async (number: number) => {
      const params = {
        ...buildSearchParams(filters, sort),
        search_raw: 1,
        page: { size: PAGE_SIZE, number },
      };
      return (await dispatch(get<SearchAnswer>(PATH, params)))?.data;
    };
    try {
      const first = await getPage(1);
      if (!first) return { searchResults: [], recordCount: null };
      const laterPages = Array.from({ length: Math.max(0, (first.meta.pageCount ?? 1) - 1) }, (_, index) =>
        getPage(index + 2),
      );
      const pages = [first, ...(await Promise.all(laterPages))];
      const searchResults = pages.flatMap((page) => page?.data?.map(toListedPlace) ?? []);
      return { searchResults, recordCount: searchResults.length };
    } catch (error) {
      AnalyticsService.exception('get_campground_search_results_failed', error);
      return { searchResults: [], recordCount: null };
    }
  };
