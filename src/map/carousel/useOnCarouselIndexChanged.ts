/*
 * Supplies a callback that dispatches the given selection into the applied search; it stays the
 * same between renders as long as `dispatch` does.
 */
import { useCallback } from 'react';
import type { SelectedResult } from '@/map/search/types';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useAppDispatch } from '@/store/react';

/** Selects the place that the user swiped to. */
export function useOnCarouselIndexChanged() {
  const dispatch = useAppDispatch();
  return useCallback(
    (selectedResult: SelectedResult) => {
      dispatch(updateAppliedSearch({ selectedResult }));
    },
    [dispatch],
  );
}
