import type { SqlConnection } from '@/platform/sqlite';
import { deleteFile, statFile } from '@/services/files';
import { BACKUP_DB_PATH, LOCAL_DB_PATH } from '@/services/paths';
import type { AppThunk } from '@/store/types';
import { Database } from '../Database';
import { getLeastDatabaseVersion } from '../databaseSelectors';
import { databaseStatus, selectDatabase, updateDatabase } from '../databaseSlice';
import { failure } from './databaseFailureCodes';

/**
 * Opens the file in place and records it. `check` may end it before anything is recorded. `isNew` tells that the server
 * has just given it.
 */
export const openDb =
  (check: () => void = () => undefined, isNew = false): AppThunk<Promise<SqlConnection>> =>
  async (dispatch, getState) => {
    const file = await statFile(LOCAL_DB_PATH);
    if (!file) throw failure('notFound');
    const connection = await Database.open();
    if (!connection) throw failure('couldNotOpen');
    const version = await Database.version();
    if (!version) throw failure('corrupted');
    check();
    dispatch(databaseStatus({ status: 'ok', progress: 1 }));
    dispatch(
      updateDatabase({
        path: file.path,
        bytes: file.size,
        downloadedAt: Date.now(),
        ...version,
        soughtVersion: isNew ? getLeastDatabaseVersion() : selectDatabase(getState())?.soughtVersion,
      }),
    );
    await deleteFile(BACKUP_DB_PATH);
    return connection;
  };

/** Whether the file in use can be read. */
export const checkDb = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  if (await Database.version()) return true;
  dispatch(databaseStatus({ status: 'failed', error: failure('corrupted') }));
  return false;
};
