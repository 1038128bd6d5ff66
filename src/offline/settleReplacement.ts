import { sqlite } from '@/platform/sqlite';
import { moveFile, statFile } from '@/services/files';
import { BACKUP_DB_PATH, DB_NAME, DOWNLOAD_DIR, LOCAL_DB_PATH } from '@/services/paths';

async function isReadable(): Promise<boolean> {
  try {
    const connection = await sqlite.open(DOWNLOAD_DIR, DB_NAME);
    try {
      return (await connection.query('SELECT major FROM version', [])).length > 0;
    } finally {
      await connection.close();
    }
  } catch {
    return false;
  }
}

/**
 * A backup that is still there tells of a replacement that did not come to its end. Unless the new file can be read,
 * the old one goes back to its place.
 */
export async function settleReplacement(): Promise<void> {
  if (!(await statFile(BACKUP_DB_PATH)) || (await isReadable())) return;
  await moveFile(BACKUP_DB_PATH, LOCAL_DB_PATH);
}
