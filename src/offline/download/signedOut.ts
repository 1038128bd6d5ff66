import { deleteFile } from '@/services/files';
import { BACKUP_DB_PATH, LOCAL_DB_PATH } from '@/services/paths';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';
import { Database } from '../Database';

/** Ends a download without a word: the user it is for is gone. */
export class SignedOut extends Error {}

export function checkSignedIn(state: RootState, userId: string) {
  if (selectCurrentUserId(state) !== userId) throw new SignedOut();
}

export async function discardDatabase() {
  await Database.close();
  for (const path of [BACKUP_DB_PATH, LOCAL_DB_PATH]) await deleteFile(path);
}
