import { basicInstance } from '@/api/clients';
import { selectShowManualNetworkToggle } from '@/store/devOverrides/devOverridesSelectors';
import { selectIsInternetReachable } from '@/store/network/networkSelectors';
import type { Command } from '@/store/store';
import { buildSettings } from '@/utils/buildSettings';
import { updateNetworkStatus } from './updateNetworkStatus';

/** The last three pings, oldest first. Single failures don't count as offline. */
let results = [1, 1, 1];

export function setPingResults(next: number[]) {
  results = next;
}

const reachable = { type: 'ping', isConnected: true, isInternetReachable: true, details: null };
const unreachable = { type: 'none', isConnected: false, isInternetReachable: false, details: null };

/** Asks a public page whether the internet answers. Never fails. */
export function ping(timeout = 7000): Command<Promise<void>> {
  return async (dispatch, getState) => {
    if (selectShowManualNetworkToggle(getState())) return;
    const answered = await basicInstance.get(buildSettings.PING_URL, { timeout }).then(
      () => true,
      () => false,
    );
    results = [...results.slice(1), answered ? 1 : 0];
    if (answered) {
      if (!selectIsInternetReachable(getState())) dispatch(updateNetworkStatus(reachable));
    } else if (results.filter(Boolean).length < 2) {
      dispatch(updateNetworkStatus(unreachable));
    }
  };
}
