import { deleteFile } from '@/services/files';
import { LOCAL_DB_PATH } from '@/services/paths';
import type { AppThunk } from '@/store/types';
import { Database } from '../Database';
import { databaseStatus, updateDatabase } from '../databaseSlice';
import { cancelDownload } from './runningDownloads';

export const removeDb = (): AppThunk<Promise<void>> => async (dispatch) => {
  cancelDownload();
  dispatch(updateDatabase(null));
  dispatch(databaseStatus({ status: 'notDownloaded', progress: 0, bytesDownloaded: 0 }));
  await Database.close();
  await deleteFile(LOCAL_DB_PATH);
};
