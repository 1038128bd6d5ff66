import { clearMediaCache } from '@/actions/cacheModelsMedia';
import type { AppThunk } from '@/store/types';
import { removeDb } from './download/removeDb';
import { cancelDownload } from './download/runningDownloads';
import { selectMapPacks } from './mapPacksSlice';
import { deleteAllMapPacks } from './maps/deleteMapPack';
import { CachedDataService } from './media/CachedDataService';

/** What was downloaded for use without a connection belongs to the user who signs out. */
export const clearOfflineData = (): AppThunk => (dispatch, getState) => {
  clearMediaCache();
  deleteAllMapPacks(selectMapPacks(getState()), dispatch);
  dispatch(removeDb());
};

/** Lets go of what another tab has cleared. It deletes nothing: the files there may be the next user's by now. */
export const releaseOfflineData = (): AppThunk<Promise<void>> => () => {
  cancelDownload();
  return CachedDataService.release();
};
