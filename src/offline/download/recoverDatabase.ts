import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { moveFile, statFile } from '@/services/files';
import { BACKUP_DB_PATH, LOCAL_DB_PATH } from '@/services/paths';
import type { AppThunk } from '@/store/types';
import { Database } from '../Database';
import { openDb } from './openDb';

/** Puts the old database back to use: the file in place, or else the backup. */
export const recoverDatabase =
  (check: () => void): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isOpen = async () => {
      try {
        await dispatch(openDb(check));
        return true;
      } catch {
        check();
        return false;
      }
    };
    await Database.close();
    if (await isOpen()) {
      AnalyticsService.event('download_database_restored_existing');
      return true;
    }
    if (!(await statFile(BACKUP_DB_PATH))) return false;
    await Database.close();
    await moveFile(BACKUP_DB_PATH, LOCAL_DB_PATH);
    if (!(await isOpen())) return false;
    AnalyticsService.event('download_database_restored_backup');
    return true;
  };
