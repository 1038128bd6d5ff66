import { getUserNetworkReports } from '@/actions/fetch';
import { startHandler } from '@/actions/handlers';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';

export const loadUserData = (): AppThunk => (dispatch, getState) => {
  const userId = selectCurrentUserId(getState());
  if (!userId) return;
  dispatch(startHandler('initializeOrvo'));
  dispatch(getUserNetworkReports(userId));
  dispatch(startHandler('loadCampgroundsForPendingModels'));
};
