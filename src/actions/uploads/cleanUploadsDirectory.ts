import { tabs } from '@/platform/tabs';
import { deleteFiles } from '@/services/files';
import { UPLOAD_DIRECTORY, UPLOAD_PATH } from '@/services/paths';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { getFileName, isRecentUpload, USING_UPLOADS } from './moveUpload';

const isRestored = (state: RootState) =>
  Boolean((state as { _persist?: { rehydrated?: boolean } })._persist?.rehydrated);

async function deleteUnused(state: RootState) {
  const items = Object.values(selectModelsByTypeById(state).mediaItems ?? {});
  const inUse = new Set(
    items
      .flatMap(({ mediaUrl, path }) => [String(mediaUrl ?? ''), String(path ?? '')])
      .filter((file) => file.includes(UPLOAD_PATH))
      .map(getFileName),
  );
  await deleteFiles(UPLOAD_DIRECTORY, ({ name }) => !inUse.has(name) && !isRecentUpload(name));
}

/** Deletes the uploaded files that no media item names any more. */
export const cleanUploadsDirectory = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  // Before the saved store is back, no item names any file, not even those that wait for their upload.
  if (isRestored(getState())) await tabs.unlessElsewhere(USING_UPLOADS, () => deleteUnused(getState()));
};
