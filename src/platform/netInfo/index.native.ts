import NativeNetInfo, { type NetInfoState as NativeState } from '@react-native-community/netinfo';
import type { NetInfo, NetInfoState } from './types';

const toState = ({ type, isConnected, isInternetReachable, details }: NativeState): NetInfoState => ({
  type,
  isConnected,
  isInternetReachable,
  details: details && { ...details },
});

export const netInfo: NetInfo = {
  fetch: async () => toState(await NativeNetInfo.fetch()),
  addEventListener: (listener) => NativeNetInfo.addEventListener((state) => listener(toState(state))),
  configure: (options) => NativeNetInfo.configure(options),
};

export type { NetInfoState } from './types';
