import { getUserOfflineDbLinks } from '@/actions/fetch';
import { styles as textStyles } from '@/components/text';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { tabs } from '@/platform/tabs';
import { selectOfflineDbLink } from '@/store/models/selectors';
import {
  currentUserCanPerformBackgroundDownload,
  selectHasWifi,
  selectIsOffline,
} from '@/store/network/networkSelectors';
import { selectIsOfflineEnabledForCurrentUser } from '@/store/orvo/orvoSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { formatBytes } from '@/utils/format';
import { MS_IN_HOUR } from '@/utils/time';
import {
  getLeastDatabaseVersion,
  selectHasPromptedDownload,
  selectIsDatabaseAged,
  selectIsDatabaseVersionTooLow,
} from '../databaseSelectors';
import {
  selectDatabase,
  selectDatabaseDownloadStatus,
  selectHasDatabase,
  setHasPromptedDownload,
} from '../databaseSlice';
import { continueDownload, downloadDatabase, OFFLINE_DATABASE } from './downloadDatabase';
import { checkDb } from './openDb';
import { isDownloadRunning } from './runningDownloads';

const OFFER_DELAY_MS = 5000;

/** Offers the first download. */
export const promptToDownloadDb =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(getUserOfflineDbLinks(userId));
    if (selectHasDatabase(getState()) || selectCurrentUserId(getState()) !== userId) return;
    const link = selectOfflineDbLink(getState());
    const size = link ? ` This download is ${formatBytes(link.size)}.` : '';
    dispatch(
      showPrompt({
        title: 'Download Campgrounds',
        titleStyle: textStyles.title,
        description: `In order to use The Quarvel offline, you need to download the campground database.${size}`,
        leftButtonConfig: { label: 'Cancel', fontColor: '$colors-interactionPrimary' },
        rightButtonConfig: {
          label: 'Download',
          primaryButton: true,
          action: () => void dispatch(downloadDatabase(userId)),
        },
      }),
    );
  };

/** The server may go on handing out a build that the app finds too old: another download would bring the same. */
const canReplaceLowVersion = (state: RootState) =>
  selectIsDatabaseVersionTooLow(state) &&
  (selectDatabase(state)?.soughtVersion ?? 0) < getLeastDatabaseVersion();

const needsDownload = (state: RootState) => selectIsDatabaseAged(state) || canReplaceLowVersion(state);

/**
 * On a full phone the next download would end as the last ones did. Mobile data may cost money, and each download begins
 * anew: where the connection is lost again and again, every look at the search would cost several.
 */
function isTooEarly(state: RootState): boolean {
  const { gaveUpAt = 0, wasLost } = selectDatabaseDownloadStatus(state);
  const hasWifi = selectHasWifi(state);
  if (hasWifi && wasLost) return false;
  return Date.now() - gaveUpAt < (hasWifi || wasLost ? 1 : 24) * MS_IN_HOUR;
}

/** The start, the first screen and the connection can all ask at once. */
let isChecking = false;

/** Keeps the database of a member fresh. `force` leaves out the offer that precedes the first download. */
export const refreshDb =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const userId = selectCurrentUserId(state);
    if (!userId || selectIsOffline(state) || !selectIsOfflineEnabledForCurrentUser(state)) return;
    if (!force && !selectHasPromptedDownload(state)) {
      dispatch(setHasPromptedDownload());
      setTimeout(() => dispatch(promptToDownloadDb(userId)), OFFER_DELAY_MS);
      return;
    }
    const isDownloading = () =>
      isDownloadRunning() || selectDatabaseDownloadStatus(getState()).status === 'downloading';
    if (isDownloading()) return dispatch(continueDownload());
    if (isChecking) return;
    isChecking = true;
    // The file may be on its way to its place, in another tab as well: a check would call it broken.
    const isReadable = await tabs
      .unlessElsewhere(OFFLINE_DATABASE, async () => isDownloading() || dispatch(checkDb()))
      .finally(() => {
        isChecking = false;
      });
    if (isReadable === undefined || isDownloading() || selectCurrentUserId(getState()) !== userId) return;
    if (force && (isTooEarly(getState()) || !currentUserCanPerformBackgroundDownload(getState()))) return;
    if (!isReadable || needsDownload(getState())) dispatch(downloadDatabase(userId));
  };
