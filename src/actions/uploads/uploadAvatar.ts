import { firebaseStorage } from '@/platform/firebaseStorage';
import type { PutFileResult } from '@/platform/firebaseStorage/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { generateUniqId } from '@/utils/clientIds';
import { getFileName } from './moveUpload';

/** Phones name every picked photo alike, and users must not overwrite each other's. */
const toUniqueName = (name: string) => generateUniqId() + (/\.\w+$/.exec(name)?.[0] ?? '');

/** Puts a picked profile picture to cloud storage. Gives nothing when that fails. */
export async function uploadAvatar({ path }: { path?: string | null }): Promise<PutFileResult | undefined> {
  const name = getFileName(path);
  if (!path || !name) return undefined;
  try {
    return await firebaseStorage.putFile(path, `avatar/${toUniqueName(name)}`);
  } catch (error) {
    AnalyticsService.exception('upload_avatar_failed', error);
    return undefined;
  }
}
