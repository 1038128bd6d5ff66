import { useCallback, useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { spacingStandards, useComponentDimensions, useHasChanged, verticalScale } from '@/components';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { skipFetchForDefaultValues } from '@/map/filterPanels/filterValues';
import { selectFilterPanelConfig } from '@/map/filterPanels/panelSelectors';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { getCampgroundSearchResults } from '@/map/search/getCampgroundSearchResults';
import type { ListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';
import { selectIsOffline, selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector, useAppStore } from '@/store/react';
import type { AppThunk } from '@/store/types';
import { getRetryPauseMs } from '@/utils/getRetryPauseMs';
import type { SheetHandle } from '../resultsList/BottomSheetList';
import { addSelectedPlace, isInSearch } from './selectedPlace';

interface Results {
  searchResults: ListedPlace[];
  searchResultsCount: number | null;
  /** The server gave no answer. */
  hasSearchFailed: boolean;
  /** What the device answered, or nobody, is asked for again when the connection is back. */
  isFinal: boolean;
  /** Rows that are being read stay under the eyes while they are renewed. */
  keepsSheet?: boolean;
  /** How many searches in a row have failed. */
  failures?: number;
}

const noResults: Results = {
  searchResults: [],
  searchResultsCount: null,
  hasSearchFailed: false,
  isFinal: true,
};

/** The places that the search finds, and the selected one even where the filters leave it out. */
const fetchResults =
  (filters: SearchFilters, sort?: string, selected?: SelectedResult | null): AppThunk<Promise<Results>> =>
  async (dispatch, getState) => {
    const isAnsweredByDevice = selectIsOfflineMode(getState());
    const { searchResults, recordCount } = await dispatch(getCampgroundSearchResults(filters, sort));
    const hasSearchFailed = recordCount === null;
    const results = {
      searchResults,
      searchResultsCount: recordCount,
      hasSearchFailed,
      isFinal: !hasSearchFailed && !isAnsweredByDevice,
    };
    if (!selected || isInSearch(searchResults, selected)) return results;
    const lookup = await dispatch(getCampgroundSearchResults({ id: selected.id }));
    const rows = addSelectedPlace(searchResults, lookup.searchResults, selected);
    const added = rows.length - searchResults.length;
    return {
      ...results,
      searchResults: rows,
      searchResultsCount: recordCount === null ? null : recordCount + added,
    };
  };

/** The sheet's grab bar stands over its header. */
const grabberHeight = () => verticalScale(2) + 2 * verticalScale(spacingStandards.small);

/**
 * Fetches the results of the map around whenever its filters or sort change, and holds the sheet that lists them.
 * `findStart` is given when there is no search yet, as nobody told where to begin.
 */
export function useCampgroundSearchResults(findStart?: () => void) {
  const { dispatch, getState } = useAppStore();
  const { searchFilters, sort, selectedResult } = useAppliedSearch();
  const [results, setResults] = useState(noResults);
  const searchListRef = useRef<SheetHandle>(null);
  const searchListAnim = useSharedValue(0);
  const [header, onSearchListHeaderLayout] = useComponentDimensions();
  const newest = useRef(0);
  const selection = useRef(selectedResult);
  selection.current = selectedResult;

  const search = useCallback(
    (keepsSheet = false) => {
      if (!searchFilters || skipFetchForDefaultValues(selectFilterPanelConfig(getState()), searchFilters))
        return;
      newest.current += 1;
      const id = newest.current;
      dispatch(fetchResults(searchFilters, sort, selection.current)).then((answer) => {
        if (id !== newest.current) return;
        setResults(({ failures = 0 }) => ({
          ...answer,
          failures: answer.hasSearchFailed ? failures + 1 : 0,
          // The sheet opens once to tell of a fault.
          keepsSheet: keepsSheet || (answer.hasSearchFailed && failures > 0),
        }));
      });
    },
    [dispatch, getState, searchFilters, sort],
  );
  const searchAgain = useCallback(() => search(), [search]);
  useEffect(searchAgain, [searchAgain]);

  const isOffline = useAppSelector(selectIsOffline);
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    if (isBackOnline && !results.isFinal) search(results.searchResults.length > 0);
  }, [isBackOnline, results, search]);

  // The pins come back by themselves, and the list with them.
  useEffect(() => {
    if (!results.failures || isOffline) return;
    const timer = setTimeout(searchAgain, getRetryPauseMs(results.failures));
    return () => clearTimeout(timer);
  }, [results, isOffline, searchAgain]);

  const isDrawn = header.height > 0;
  const hasNoStart = Boolean(findStart);
  // The first answer may come before the sheet.
  useEffect(() => {
    if (!isDrawn || (results === noResults && !hasNoStart) || results.keepsSheet) return;
    searchListRef.current?.snapToIndex(results.searchResults.length === 0 ? 1 : 0);
  }, [results, isDrawn, hasNoStart]);

  const headerHeight = header.height && header.height + grabberHeight();
  return {
    searchResults: results.searchResults,
    searchResultsCount: results.searchResultsCount,
    hasSearchFailed: results.hasSearchFailed || hasNoStart,
    searchAgain: findStart ?? searchAgain,
    searchListRef,
    searchListAnim,
    onSearchListHeaderLayout,
    searchListHeaderHeight: headerHeight,
    /** Keeps the card of the selected place above the collapsed sheet. */
    carouselBottomOffset: headerHeight + verticalScale(spacingStandards.base),
  };
}

export type CampgroundSearchResults = ReturnType<typeof useCampgroundSearchResults>;
