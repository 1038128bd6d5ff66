import { getUserNetworkReports } from '@/actions/fetch';
import { startHandler } from '@/actions/handlers';
import { uploadMediaPendingUpload } from '@/actions/uploads/uploadMediaPendingUpload';
import { commitModelsPendingSave } from '@/actions/write/commitModelsPendingSave';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';

export const loadUserData = (): AppThunk => (dispatch, getState) => {
  dispatch(uploadMediaPendingUpload());
  const userId = selectCurrentUserId(getState());
  if (!userId) return;
  dispatch(startHandler('initializeOrvo'));
  dispatch(getUserNetworkReports(userId));
  dispatch(startHandler('loadCampgroundsForPendingModels'));
  // At a start the connection can be known before the saved queue is back, and then no reconnect sends it.
  dispatch(commitModelsPendingSave());
};
