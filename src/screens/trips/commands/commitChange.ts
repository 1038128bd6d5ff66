import { getTrip, getTripWaypoints } from '@/actions/fetch';
import { asOneUser } from '@/actions/writeQueue/asOneUser';
import { removeStoredModel } from '@/actions/writeQueue/storedModels';
import { dismissPrompt, showPrompt } from '@/navigation/prompt/promptSlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { getFetchState } from '@/store/requests/fetchState';
import { selectGETRequests } from '@/store/requests/requestsSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { TRIP_SAVE_ERROR } from '../constants';
import { updateTripUI } from '../state/updateTripUI';
import { takeBack } from './undo';

/** Changes the trip with this id, and throws when that fails. Runs again when the user tries again. */
export type TripChange = (tripId: string) => AppThunk<Promise<unknown>>;

const refreshTrip =
  (tripId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await Promise.all([dispatch(getTrip(tripId)), dispatch(getTripWaypoints(tripId))]);
  };

/** A trip that was deleted on another device can't be saved. Its screen says so once it is no longer stored. */
const leaveIfGone =
  (tripId: string): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isGone = getFetchState(selectGETRequests(getState()), getTrip(tripId).request) === 'missing';
    if (isGone) {
      dispatch(dismissPrompt());
      dispatch(removeStoredModel('trips', tripId));
    }
    return isGone;
  };

const showFailure =
  (description: string, retry?: () => void): AppThunk =>
  (dispatch) => {
    const cancel = { label: 'Cancel' };
    const buttons = retry
      ? { leftButtonConfig: cancel, rightButtonConfig: { label: 'Retry', action: retry } }
      : { rightButtonConfig: cancel };
    // After the overlay has gone, which on iOS would take the prompt along.
    setTimeout(() => dispatch(showPrompt({ title: TRIP_SAVE_ERROR, description, ...buttons })));
  };

const commitTo =
  (tripId: string, change: TripChange, description: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = selectCurrentUserId(getState());
    const isSameUser = () => selectCurrentUserId(getState()) === userId;
    const isOfflineMode = selectIsOfflineMode(getState());
    dispatch(updateTripUI({ isUpdating: !isOfflineMode, activeMode: 'summary' }, tripId));
    if (isOfflineMode) {
      dispatch(showFailure(description));
      return;
    }
    try {
      await dispatch(asOneUser(change(tripId)));
      await dispatch(refreshTrip(tripId));
      dispatch(updateTripUI({ isUpdating: false }, tripId));
    } catch (error) {
      AnalyticsService.exception('trip_commit_change_failed', error, { tripId, isOfflineMode });
      dispatch(updateTripUI({ isUpdating: false }, tripId));
      if (!isSameUser()) return;
      // The screen shows what the server has, which may be neither what was there nor what was asked for.
      const refreshed = dispatch(takeBack())
        .then(() => dispatch(refreshTrip(tripId)))
        .then(() => dispatch(leaveIfGone(tripId)));
      const retry = async () => {
        const isGone = await refreshed;
        if (!isGone && isSameUser()) await dispatch(commitTo(tripId, change, description));
      };
      dispatch(showFailure(description, () => void retry()));
    }
  };

/** The one way in which the trip's screens change the displayed trip. */
export const commitChange =
  (change: TripChange, description: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const tripId = selectDisplayedTripId(getState());
    if (tripId) await dispatch(commitTo(tripId, change, description));
  };
