import { clearMediaCache } from '@/actions/cacheModelsMedia';
import type { AppThunk } from '@/store/types';
import { removeDb } from './download/removeDb';
import { selectMapPacks } from './mapPacksSlice';
import { deleteAllMapPacks } from './maps/deleteMapPack';

/** What was downloaded for use without a connection belongs to the user who signs out. */
export const clearOfflineData = (): AppThunk => (dispatch, getState) => {
  clearMediaCache();
  deleteAllMapPacks(selectMapPacks(getState()), dispatch);
  dispatch(removeDb());
};
