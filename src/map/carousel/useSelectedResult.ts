import { useMemo } from 'react';
import { isSearchResult } from '@/utils/guards';
import type { SearchResult, SelectedResult } from '../search/types';
import { isResultOf } from './carouselIndex';

const CAMPGROUND = 'campground';

/** The record of the selection. Stations and campgrounds may bear the same id. */
export function useSelectedResult(results?: SearchResult[] | null, selection?: SelectedResult | null) {
  return useMemo(() => {
    if (!selection) return undefined;
    const locationType = selection.locationType ?? CAMPGROUND;
    return results?.find((result) => {
      const isOtherKind = isSearchResult(result) && (result.locationType ?? CAMPGROUND) !== locationType;
      return isResultOf(result, selection) && !isOtherKind;
    });
  }, [results, selection]);
}
