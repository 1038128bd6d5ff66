import { selectMediaItemsPendingUpload } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { selectUploadQueue } from '@/store/uploadQueue/uploadQueueSelectors';
import { upload } from './upload';

/** Puts the files again that never reached cloud storage, such as those of an app that was closed. */
export const uploadMediaPendingUpload = (): AppThunk => (dispatch, getState) => {
  // A put that fails makes the item anew.
  if (selectIsOffline(getState())) return;
  const received = selectUploadQueue(getState());
  const userId = selectCurrentUserId(getState());
  for (const item of selectMediaItemsPendingUpload(getState())) {
    // A put that fails under another user's sign-in would make the item anew in that user's name.
    const isOwn = !item.authorId || item.authorId === userId;
    if (isOwn && !received.includes(item.id)) dispatch(upload(item));
  }
};
