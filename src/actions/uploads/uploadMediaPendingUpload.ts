import { selectMediaItemsPendingUpload } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { selectUploadQueue } from '@/store/uploadQueue/uploadQueueSelectors';
import { upload } from './upload';

/** Puts the files again that never reached cloud storage, such as those of an app that was closed. */
export const uploadMediaPendingUpload = (): AppThunk => (dispatch, getState) => {
  // A put that fails makes the item anew.
  if (selectIsOffline(getState())) return;
  const received = selectUploadQueue(getState());
  for (const item of selectMediaItemsPendingUpload(getState())) {
    if (!received.includes(item.id)) dispatch(upload(item));
  }
};
