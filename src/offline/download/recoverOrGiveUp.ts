import { inMeTabs } from '@/navigation/mePages';
import { NavigationService } from '@/navigation/NavigationService';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { statFile } from '@/services/files';
import { BACKUP_DB_PATH } from '@/services/paths';
import type { AppThunk } from '@/store/types';
import { QuarvelError } from '@/utils/errors';
import { databaseStatus, selectDatabase } from '../databaseSlice';
import { recoverDatabase } from './recoverDatabase';
import { countRunning } from './runningDownloads';
import { checkSignedIn, discardDatabase, SignedOut } from './signedOut';

export interface Checksums {
  expectedChecksum?: string;
  receivedChecksum?: string;
}

interface FailedDownload {
  userId: string;
  error: unknown;
  checksums: Checksums;
  onRefresh(): void;
}

const promptAboutMissingData = (onRefresh: () => void) =>
  showPrompt({
    title: 'Your Offline Data is Missing',
    description: 'Looks like your offline data is missing. Please refresh to enable offline mode.',
    leftButtonConfig: { label: 'Later' },
    rightButtonConfig: {
      label: 'Refresh',
      action() {
        onRefresh();
        NavigationService.navigate('Root', inMeTabs({ screen: 'OrvoBenefits' }));
      },
    },
  });

const giveUp =
  ({ userId, error, checksums, onRefresh }: FailedDownload): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hadDatabase = Boolean(selectDatabase(getState()));
    const { message } = error as Error;
    AnalyticsService.exception('download_database_error', error, {
      userId,
      code: message,
      isQuarvelError: error instanceof QuarvelError,
      hadDatabase,
      databaseAge: null,
      ...checksums,
    });
    if (hadDatabase) dispatch(promptAboutMissingData(onRefresh));
    dispatch(databaseStatus({ status: 'failed', error: error as Error }));
    // A backup that could not be put back for want of room waits for the next start.
    if (!(await statFile(BACKUP_DB_PATH))) await discardDatabase();
  };

/** After the last attempt: the old database is put back to use; without one the user is told. */
export const recoverOrGiveUp =
  (failed: FailedDownload): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const check = () => checkSignedIn(getState(), failed.userId);
      check();
      if (await dispatch(recoverDatabase(check))) return;
      check();
      await dispatch(giveUp(failed));
    } catch (error) {
      if (!(error instanceof SignedOut)) throw error;
      // The backup may have come back to its place after the sign-out.
      if (countRunning() === 0) await discardDatabase();
    }
  };
