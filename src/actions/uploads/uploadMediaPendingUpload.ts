import { selectMediaItemsPendingUpload } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { upload } from './upload';

/** Puts the files again that never reached cloud storage, such as those of an app that was closed. */
export const uploadMediaPendingUpload = (): AppThunk => (dispatch, getState) => {
  if (selectIsOffline(getState())) return;
  const userId = selectCurrentUserId(getState());
  for (const item of selectMediaItemsPendingUpload(getState())) {
    // Cloud storage asks for no session, and who has signed out may never come back to fill the empty photo.
    if (!userId || !item.authorId || item.authorId === userId) dispatch(upload(item));
  }
};
