import { createSelector } from 'reselect';
import { selectIsOfflineEnabledForCurrentUser } from '@/store/orvo/orvoSelectors';
import type { RootState } from '@/store/types';
import { selectDatabaseDownloadStatus, selectHasDatabase } from './databaseSlice';

export const selectHasPromptedDownload = (state: RootState) =>
  selectHasDatabase(state) || state.database.hasPromptedDownload;

/** The Me tab's dot: the download was offered, and there is still no database. */
export const selectShowDatabaseNotification = createSelector(
  [
    selectIsOfflineEnabledForCurrentUser,
    selectHasPromptedDownload,
    selectHasDatabase,
    selectDatabaseDownloadStatus,
  ],
  (isEnabled, hasPrompted, hasDatabase, { status }) =>
    isEnabled && hasPrompted && !hasDatabase && status !== 'downloading',
);
