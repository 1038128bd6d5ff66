import { clearMediaCache } from '@/actions/cacheModelsMedia';
import type { AppThunk } from '@/store/types';
import { removeDb } from './download/removeDb';
import { deleteMapPack, selectMapPacks } from './mapPacksSlice';

/** What was downloaded for use without a connection belongs to the user who signs out. */
export const clearOfflineData = (): AppThunk => (dispatch, getState) => {
  clearMediaCache();
  for (const mapPack of selectMapPacks(getState())) dispatch(deleteMapPack(mapPack));
  dispatch(removeDb());
};
