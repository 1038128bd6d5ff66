import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import type { FirebaseRemoteConfig } from './types';

export const firebaseRemoteConfig: FirebaseRemoteConfig = {
  async setMinimumFetchInterval(intervalMs) {
    const config = getRemoteConfig();
    config.settings = { ...config.settings, minimumFetchIntervalMillis: intervalMs };
  },
  async setDefaults(defaults) {
    getRemoteConfig().defaultConfig = defaults;
  },
  fetchAndActivate: async () => fetchAndActivate(getRemoteConfig()),
  getAll: () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [key, value.asString()]),
    ),
  getLastFetchTime() {
    // The SDK answers -1 before the first fetch.
    const time = getRemoteConfig().fetchTimeMillis;
    return time > 0 ? time : undefined;
  },
};
