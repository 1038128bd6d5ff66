import { selectIsOffline, selectUserAppearsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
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
  const isOffline = useAppSelector(selectIsOffline);
  const appearsOffline = useAppSelector(selectUserAppearsOffline);
  const { showOfflineNotice } = useOfflineNotice();
  const isBlocked =
    (audience?.offlineUser && isOffline) || (audience?.offlineUserWithoutDatabase && appearsOffline);

  return (...args: Args): Result | undefined => {
    if (!isBlocked) return handler?.(...args);
    showOfflineNotice(showGenericOfflineNotice);
  };
}
