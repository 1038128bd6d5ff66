import { resetNavigationToMe } from '@/actions/handlers';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { loadUserData } from './loadUserData';

/** Goes on after somebody has signed in or out in another tab. */
export const continueSession =
  (before: RootState): AppThunk =>
  (dispatch) => {
    // The open screens belong to the user who signed out there.
    if (selectCurrentUserId(before)) resetNavigationToMe();
    dispatch(loadUserData());
  };
