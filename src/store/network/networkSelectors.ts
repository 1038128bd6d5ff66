import { createSelector } from 'reselect';
import { selectHasDatabase } from '@/offline/databaseSlice';
import { selectAppearOffline, selectUseCellular } from '../devOverrides/devOverridesSelectors';
import { selectCanDownloadOverCellular, selectIsOfflineEnabledForCurrentUser } from '../orvo/orvoSelectors';
import type { RootState } from '../types';
import { initialNetworkState } from './networkSlice';

const selectNetwork = (state: RootState) => state.network ?? initialNetworkState;

export const selectNetworkStatus = (state: RootState) => selectNetwork(state).status;
export const selectHasCellular = (state: RootState) => selectNetwork(state).hasCellular;

/** As the platform reported it: null or missing while it is unknown. */
export const selectIsInternetReachable = (state: RootState) => selectNetworkStatus(state).isInternetReachable;

export const selectIsOnline = createSelector(
  [selectAppearOffline, selectIsInternetReachable],
  (appearsOffline, isReachable) => (appearsOffline ? false : isReachable),
);

/** Unknown counts as offline. */
export const selectIsOffline = createSelector([selectIsOnline], (isOnline) => isOnline !== true);

export const selectOfflineEnabledAndHasDatabase = createSelector(
  [selectIsOfflineEnabledForCurrentUser, selectHasDatabase],
  (isEnabled, hasDatabase) => isEnabled && hasDatabase,
);

/** The app answers from the offline database. */
export const selectIsOfflineMode = createSelector(
  [selectIsOffline, selectOfflineEnabledAndHasDatabase],
  (isOffline, canAnswer) => isOffline && canAnswer,
);

/** The app is offline and has nothing to answer from. */
export const selectUserAppearsOffline = createSelector(
  [selectIsOffline, selectOfflineEnabledAndHasDatabase],
  (isOffline, canAnswer) => isOffline && !canAnswer,
);

export const selectHasWifi = createSelector(
  [selectIsOffline, selectNetworkStatus, selectUseCellular],
  (isOffline, status, useCellular) => !isOffline && status.type === 'wifi' && !useCellular,
);

export const canPerformBackgroundDownload = createSelector(
  [selectIsOffline, selectCanDownloadOverCellular, selectHasWifi],
  (isOffline, canUseCellular, hasWifi) => !isOffline && (canUseCellular || hasWifi),
);

export const currentUserCanPerformBackgroundDownload = createSelector(
  [selectIsOfflineEnabledForCurrentUser, canPerformBackgroundDownload],
  (isEnabled, canDownload) => isEnabled && canDownload,
);

export const selectCellularDetails = createSelector(
  [selectNetworkStatus, selectHasCellular],
  (status, hasCellular) => (hasCellular && status.details) || null,
);
