import { tabs } from '@/platform/tabs';
import { moveFile, statFile } from '@/services/files';
import { UPLOAD_PATH } from '@/services/paths';
import { buildLocalPath } from '@/store/models/buildLocalPath';
import type { AppThunk } from '@/store/types';

type LocalMedia = { type: string; mediaType?: unknown; mediaUrl?: unknown; path?: unknown };

export const getFileName = (path: unknown) =>
  String(path ?? '')
    .split('/')
    .pop() ?? '';

/** A tab that has moved files is at this until it closes: other tabs know nothing of its open forms. */
export const USING_UPLOADS = 'uploads';

const reservedNames = new Set<string>();

/** Whether a file came into the uploads directory since the app started. Its item may not be stored yet. */
export const isRecentUpload = (name: string) => reservedNames.has(name);

/** Pickers give every photo the same name, and two can be moved within a millisecond. */
async function reserveName(wanted: string): Promise<string> {
  for (let copy = 1; ; copy++) {
    const name = copy === 1 ? wanted : `${copy}_${wanted}`;
    if (reservedNames.has(name)) continue;
    reservedNames.add(name);
    if (!(await statFile(buildLocalPath(name)))) return name;
  }
}

async function moveToUploads(path: unknown, wantedName: string): Promise<string | undefined> {
  const localPath = buildLocalPath(await reserveName(wantedName));
  return (await moveFile(String(path), localPath)) ? localPath : undefined;
}

/** Moves the files of a picked photo or video to where they outlive the picker and a restart. */
export const moveUpload =
  <T extends LocalMedia>(item: T): AppThunk<Promise<T>> =>
  async () => {
    if (String(item.path ?? '').includes(UPLOAD_PATH)) return item;
    void tabs.alone(USING_UPLOADS, () => new Promise(() => undefined));
    const mediaUrl = await moveToUploads(item.mediaUrl, `${Date.now()}_${getFileName(item.mediaUrl)}`);
    const path =
      item.mediaType === 'Video' ? await moveToUploads(item.path, getFileName(item.path)) : mediaUrl;
    return { ...item, ...(mediaUrl && { mediaUrl }), ...(path && { path }) };
  };
