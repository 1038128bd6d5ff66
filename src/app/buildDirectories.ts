import { makeDir } from '@/services/files';
import { BACKUP_DB_DIR, DOWNLOAD_DIR, UPLOAD_DIRECTORY } from '@/services/paths';

/** Never fails: `makeDir` reports its own failures. */
export async function buildDirectories() {
  for (const path of [UPLOAD_DIRECTORY, DOWNLOAD_DIR, BACKUP_DB_DIR]) {
    await makeDir(path).catch(() => false);
  }
}
