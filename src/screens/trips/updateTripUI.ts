import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';

/** Changes the view state of the displayed trip, if there is one. */
export const updateTripUI =
  (update: Record<string, unknown>): AppThunk =>
  (dispatch, getState) => {
    const key = selectDisplayedTripId(getState());
    if (!key) return;
    if (update.selectedWaypointCarouselResult === null) {
      dispatch(updateAppliedSearch({ selectedResult: null }));
    }
    dispatch({ type: ActionTypes.UPDATE_TRIP_UI, payload: { key, update } });
  };
