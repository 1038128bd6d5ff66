/*
 * Supplies failure reports with the state of the network and of the offline database. A listener
 * set up on import keeps the last network state in a module variable, so that a report can read it
 * without waiting; getNetworkStatus asks anew instead. The database state is read from the store
 * on each call.
 */
import { type NetInfoState, netInfo } from '@/platform/netInfo';
import { getState } from '@/services/storeAccess';

export interface NetworkSnapshot {
  isOnline: boolean;
  networkType: string;
  isInternetReachable: boolean | null;
}

const UNKNOWN_NETWORK: NetworkSnapshot = {
  isOnline: true,
  networkType: 'unknown',
  isInternetReachable: true,
};

/**
 * Reachability that is not yet known (null) counts as offline here, though the null itself is kept
 * in isInternetReachable.
 */
const toSnapshot = ({ type, isInternetReachable }: NetInfoState): NetworkSnapshot => ({
  isOnline: isInternetReachable === true,
  networkType: type || 'unknown',
  isInternetReachable,
});

/**
 * Until the listener first fires, readers get the unknown network, which counts as online.
 */
let lastNetwork = UNKNOWN_NETWORK;
try {
  netInfo.addEventListener((state) => {
    lastNetwork = toSnapshot(state);
  });
} catch {
  // Reports then go out as if online.
}

export const getNetworkStatusSync = () => lastNetwork;

export async function getNetworkStatus(): Promise<NetworkSnapshot> {
  try {
    return toSnapshot(await netInfo.fetch());
  } catch {
    return UNKNOWN_NETWORK;
  }
}

/**
 * A database counts as present only if the store holds one and its download status is ok; one
 * whose status is anything else gives hasDatabase false.
 */
export function getOfflineDatabaseStatus() {
  const slice = getState()?.database;
  const database = slice?.database ?? null;
  const downloadStatus = slice?.databaseDownloadStatus ?? null;
  return { database, downloadStatus, hasDatabase: Boolean(database) && downloadStatus?.status === 'ok' };
}

/** The offline database as failure reports describe it. */
export function getOfflineDatabaseAnalytics() {
  const { database, downloadStatus, hasDatabase } = getOfflineDatabaseStatus();
  return {
    hasDatabase,
    status: downloadStatus?.status ?? 'notDownloaded',
    version: database?.version ?? null,
    downloadedAt: database?.downloadedAt ?? null,
    bytes: database?.bytes ?? 0,
    progress: downloadStatus?.progress ?? 0,
    error: downloadStatus?.error?.message ?? null,
  };
}
