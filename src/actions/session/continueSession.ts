import { startHandler } from '@/actions/handlers';
import { forgetLoads } from '@/store/requests/requestsSlice';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { loadUserData } from './loadUserData';
import { closeScreens, closeScreensOfOthers } from './logout';

/** Goes on after somebody has signed in or out in another tab. */
export const continueSession =
  (before: RootState): AppThunk =>
  (dispatch, getState) => {
    const userId = selectCurrentUserId(getState());
    // What this tab shows, downloads and has loaded belongs to the user who signed out there.
    if (selectCurrentUserId(before)) {
      dispatch(startHandler('releaseOfflineData'));
      dispatch(closeScreens());
      dispatch(forgetLoads());
    } else if (userId) dispatch(closeScreensOfOthers(userId));
    dispatch(loadUserData());
  };
