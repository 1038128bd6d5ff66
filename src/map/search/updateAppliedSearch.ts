import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import type { AppliedSearch } from './searchConfigSlice';

/** The one way to change a search: that of the given map, or of the displayed one. */
export const updateAppliedSearch =
  (appliedSearchConfig: AppliedSearch, mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const key = mapKey ?? selectDisplayedMapKey(getState());
    dispatch({ type: ActionTypes.UPDATE_APPLIED_SEARCH, payload: { key, appliedSearchConfig } });
  };
