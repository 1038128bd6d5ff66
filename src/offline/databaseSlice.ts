import { createSelector } from 'reselect';
import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import type { NetworkStatus } from '@/store/network/networkSlice';
import { QuarvelError } from '@/utils/errors';

/** The capability of a user who may use the app without a connection. */
export const OFFLINE_ENABLED = 'offline-enabled';

export interface DatabaseRecord {
  path: string;
  bytes: number;
  downloadedAt: number;
  version: string;
  createdAt: number;
  /** The oldest version that the app could use when it took this one, the server's newest. */
  soughtVersion?: number;
}

export interface DatabaseDownloadStatus {
  status?: 'notDownloaded' | 'downloading' | 'ok' | 'failed';
  /** 0 to 1 */
  progress?: number;
  bytesDownloaded?: number;
  /** After a restart only the message is left of it. */
  error?: { message: string };
  /** When the last of several attempts had received data for nothing, as on a full phone. */
  gaveUpAt?: number;
  /** It was for a lost connection. */
  wasLost?: boolean;
}

export interface DatabaseState {
  database: DatabaseRecord | null;
  databaseDownloadStatus: DatabaseDownloadStatus;
  hasPromptedDownload: boolean;
}

/** A download that nobody can see the end of leaves the database that was there before, or none. */
export const settleDownload = ({ database }: DatabaseState): DatabaseDownloadStatus =>
  database
    ? { status: 'ok', progress: 1 }
    : { status: 'failed', error: new QuarvelError('Database download interrupted') };

export const initialDatabaseState: DatabaseState = {
  database: null,
  databaseDownloadStatus: { status: 'notDownloaded', progress: 0, bytesDownloaded: 0 },
  hasPromptedDownload: false,
};

function updateStatus(state: DatabaseState, update: DatabaseDownloadStatus) {
  const download = state.databaseDownloadStatus;
  download.status = update.status;
  download.progress = update.progress || download.progress;
  if (update.status && update.status !== 'downloading') download.progress = 0;
  download.bytesDownloaded = update.bytesDownloaded || download.bytesDownloaded;
  if (update.gaveUpAt) {
    download.gaveUpAt = update.gaveUpAt;
    download.wasLost = update.wasLost;
  }
  if (update.status === 'notDownloaded') delete download.gaveUpAt;
  if (update.error) {
    download.error = update.error;
    state.database = null;
  } else {
    delete download.error;
  }
}

export const databaseReducer = createSliceReducer(initialDatabaseState, {
  [ActionTypes.DATABASE_DOWNLOAD_STATUS]: updateStatus,
  // Out of coverage the database in place is needed at once; a transfer that goes on reports again.
  [ActionTypes.UPDATE_NETWORK_STATUS]: (state, { isInternetReachable }: NetworkStatus) => {
    const isDownloading = state.databaseDownloadStatus.status === 'downloading';
    if (isDownloading && isInternetReachable !== true) updateStatus(state, settleDownload(state));
  },
  [ActionTypes.SET_HAS_PROMPTED_DOWNLOAD]: (state) => {
    state.hasPromptedDownload = true;
  },
  [ActionTypes.UPDATE_DATABASE]: (state, record: DatabaseRecord | null) => {
    state.database = record;
  },
});

export const databaseStatus = (payload: DatabaseDownloadStatus) => ({
  type: ActionTypes.DATABASE_DOWNLOAD_STATUS,
  payload,
});
export const updateDatabase = (record: DatabaseRecord | null) => ({
  type: ActionTypes.UPDATE_DATABASE,
  payload: record,
});
export const setHasPromptedDownload = () => ({ type: ActionTypes.SET_HAS_PROMPTED_DOWNLOAD });

const selectSlice = (state: { database?: DatabaseState }) => state.database ?? initialDatabaseState;

export const selectDatabase = createSelector([selectSlice], (slice) => slice.database);
export const selectDatabaseDownloadStatus = createSelector(
  [selectSlice],
  (slice) => slice.databaseDownloadStatus,
);
export const selectHasDatabase = createSelector(
  [selectDatabase, selectDatabaseDownloadStatus],
  (database, download) => Boolean(database) && download?.status === 'ok',
);
