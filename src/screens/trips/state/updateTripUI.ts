import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { getTripMapKey } from '../constants';
import type { TripUIUpdate } from './tripUISlice';

/**
 * Changes what the screen of a trip shows: the displayed one, or the one that is named. Work that ends later names
 * the trip it began with, as another one may be displayed by then.
 */
export const updateTripUI =
  (update: TripUIUpdate, tripId?: string): AppThunk =>
  (dispatch, getState) => {
    const key = tripId ?? selectDisplayedTripId(getState());
    if (!key) return;
    if (update.activeMode || update.selectedWaypointCarouselResult === null)
      dispatch(updateAppliedSearch({ selectedResult: null }, tripId && getTripMapKey(tripId)));
    dispatch({ type: ActionTypes.UPDATE_TRIP_UI, payload: { key, update } });
  };
