/*
 * Keeps a live count of the places that the current form values would lead to. A change of the
 * values runs an effect that works out the next search with getNextSearch, the same rules the
 * submit follows, and asks for its count. If that search needed the visible area as a limit, the
 * area is written back into the form, which triggers the effect again, and that second run is
 * skipped. Numbered requests keep a late answer from overwriting a newer one.
 */
import omit from 'lodash/omit';
import { useContext, useEffect, useRef, useState } from 'react';
import { useMountEffect } from '@/components';
import { FormContext } from '@/components/form/FormContext';
import { useAppliedSearch, useMap } from '@/map/contexts/SearchMapContext';
import { ANY_DRIVE_TIME } from '@/map/driveTime/driveTimeValue';
import { skipFetchForDefaultValues } from '@/map/filterPanels/filterValues';
import { selectFilterPanelConfig } from '@/map/filterPanels/panelSelectors';
import { convertBboxToFilter } from '@/map/geo/bounds';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { getSearchCount } from '@/map/search/getSearchCount';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/react';
import type { AppThunk } from '@/store/types';
import { selectSearchCountIsLoading } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { getNextSearch } from './filterChanges';

const noValues: SearchFilters = {};

const countResults =
  (filters: SearchFilters): AppThunk<Promise<number>> =>
  async (dispatch) => {
    // The loading flag lives in the store, shared beyond this hook; the finally block lowers it
    // even when the request fails.
    dispatch(updateUI({ searchCountIsLoading: true }));
    try {
      return await dispatch(getSearchCount(filters));
    } finally {
      dispatch(updateUI({ searchCountIsLoading: false }));
    }
  };

/** A count that was still out when another filter form closed must not block this one's. */
function useFreshCountFlag() {
  // Acts only if the flag was already raised when this form mounted, and then lowers it both now
  // and at unmount.
  const { dispatch, getState } = useAppStore();
  useMountEffect(() => {
    if (!selectSearchCountIsLoading(getState())) return;
    const reset = () => dispatch(updateUI({ searchCountIsLoading: false }));
    reset();
    return () => {
      reset();
    };
  });
}

/** How many places the form around leads to, counted again after each change of its values. */
export function useLiveCount(prefilledFields?: SearchFilters) {
  const dispatch = useAppDispatch();
  const { values = noValues, setValue } = useContext(FormContext);
  const { searchFilters: applied } = useAppliedSearch();
  const { visibleBounds } = useMap();
  const panel = useAppSelector(selectFilterPanelConfig);
  const [count, setCount] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);
  const lastValues = useRef<SearchFilters>(undefined);
  useFreshCountFlag();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count answers a change of the form only
  useEffect(() => {
    // Undefined on the first run, so a form that starts with a bbox is still counted. Later, going
    // from { rating: '4' } to the same values plus the added bbox returns early, and the running
    // request stays the newest.
    const previous = lastValues.current;
    lastValues.current = values;
    // The area that a count has put into the form is counted already.
    if (previous && !previous.bbox && values.bbox) return;
    // Default values are worth a request when filters are applied, since the form may just have
    // been reset from them; with prefilled fields or nothing applied, the count is left as it is.
    const hasNoFilters = !applied || !Object.keys(applied).length;
    if (skipFetchForDefaultValues(panel, values) && (prefilledFields || hasNoFilters)) return;

    newest.current += 1;
    // Each request remembers its own number. If a second change starts request 2 while 1 is out,
    // the answer to 1 finds newest at 2 and is dropped, so loading ends with the answer to 2.
    const id = newest.current;
    setIsLoading(true);
    const { filters, addedBbox } = getNextSearch(values, applied, convertBboxToFilter(visibleBounds));
    if (addedBbox) setValue?.('bbox', addedBbox);
    // The "any" choice is no restriction, so it is left out of the counted filters, though it
    // remains a value of the form.
    const request = filters.drive_time === ANY_DRIVE_TIME ? omit(filters, 'drive_time') : filters;
    dispatch(countResults(request)).then((answer) => {
      if (newest.current !== id) return;
      setCount(answer);
      setIsLoading(false);
    });
  }, [values]);

  return { count, isLoading };
}
