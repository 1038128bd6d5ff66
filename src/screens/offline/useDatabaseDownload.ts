import { selectDatabase, selectDatabaseDownloadStatus } from '@/offline/databaseSlice';
import { downloadDatabase } from '@/offline/download/downloadDatabase';
import { useAppSelector, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { getDatabaseStr } from './databaseStatusTexts';

/** The state of the campground database, and the way to download it again. */
export function useDatabaseDownload() {
  const { dispatch, getState } = useAppStore();
  const download = useAppSelector(selectDatabaseDownloadStatus);
  const record = useAppSelector(selectDatabase);

  const onDatabaseRefresh = () => {
    const userId = selectCurrentUserId(getState());
    if (userId) void dispatch(downloadDatabase(userId));
  };
  return {
    databaseStr: getDatabaseStr(download),
    bytes: record?.bytes,
    status: download.status,
    progress: download.progress ?? 0,
    onDatabaseRefresh,
  };
}
