import { selectIsOffline, selectUserAppearsOffline } from '@/store/network/networkSelectors';
import { useAppStore } from '@/store/react';
import { useOfflineNotice } from './useOfflineNotice';

export interface OfflineGuardOptions {
  showGenericOfflineNotice?: boolean;
  /** Whom the action is blocked for; without it nobody. */
  audience?: { offlineUser?: boolean; offlineUserWithoutDatabase?: boolean };
}

/** Wraps an action that needs the network: offline, a notice opens instead. */
export function useOfflineGuardedCallback<Args extends unknown[], Result>(
  handler: ((...args: Args) => Result) | undefined,
  { showGenericOfflineNotice, audience }: OfflineGuardOptions = {},
) {
  const { getState } = useAppStore();
  const { showOfflineNotice } = useOfflineNotice();

  return (...args: Args): Result | undefined => {
    // Asked at the press: a sheet keeps the callback that it was opened with.
    const state = getState();
    const isBlocked =
      (audience?.offlineUser && selectIsOffline(state)) ||
      (audience?.offlineUserWithoutDatabase && selectUserAppearsOffline(state));
    if (!isBlocked) return handler?.(...args);
    showOfflineNotice(showGenericOfflineNotice);
  };
}
