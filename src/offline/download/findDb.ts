import { statFile } from '@/services/files';
import { LOCAL_DB_PATH } from '@/services/paths';
import { selectIsOfflineEnabledForCurrentUser } from '@/store/orvo/orvoSelectors';
import type { AppThunk } from '@/store/types';
import { selectDatabase } from '../databaseSlice';
import { settleReplacement } from '../settleReplacement';
import { openDb } from './openDb';

/** The app may have ended after a download, but before its record was saved: the file lies there without one. */
export const findDb = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  if (selectDatabase(state) || !selectIsOfflineEnabledForCurrentUser(state)) return;
  await settleReplacement();
  if (!(await statFile(LOCAL_DB_PATH))) return;
  // What can't be opened is downloaded anew.
  await dispatch(openDb()).catch(() => undefined);
};
