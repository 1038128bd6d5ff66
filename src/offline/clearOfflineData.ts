import { clearMediaCache } from '@/actions/cacheModelsMedia';
import type { AppThunk } from '@/store/types';
import { databaseStatus, updateDatabase } from './databaseSlice';
import { deleteMapPack, selectMapPacks } from './mapPacksSlice';

/** What was downloaded for use without a connection belongs to the user who signs out. */
export const clearOfflineData = (): AppThunk => (dispatch, getState) => {
  clearMediaCache();
  for (const mapPack of selectMapPacks(getState())) dispatch(deleteMapPack(mapPack));
  dispatch(updateDatabase(null));
  dispatch(databaseStatus({ status: 'notDownloaded', progress: 0, bytesDownloaded: 0 }));
};
