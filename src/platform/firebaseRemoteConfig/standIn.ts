import { buildSettings } from '@/utils/buildSettings';
import { platformLog } from '../log';
import type { FirebaseRemoteConfig } from './types';

let defaults: Record<string, string> = {};
let activated: Record<string, string> = {};
let minimumFetchIntervalMs = 0;
let lastFetchTime: number | undefined;

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

async function fetchValues(): Promise<Record<string, string>> {
  const response = await fetch(buildSettings.REMOTE_CONFIG_URL).catch(() => {
    // Worded as on phones, where a lost connection is told from other failures by this text.
    throw new Error('The Internet connection appears to be offline.');
  });
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  const values: Record<string, unknown> = await response.json();
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, toText(value)]));
}

/** Reads one JSON object, key to value, from the address of the build setting REMOTE_CONFIG_URL. */
export const firebaseRemoteConfig: FirebaseRemoteConfig = {
  async setMinimumFetchInterval(intervalMs) {
    minimumFetchIntervalMs = intervalMs;
  },
  async setDefaults(values) {
    defaults = values;
  },
  async fetchAndActivate() {
    const isFresh = lastFetchTime !== undefined && Date.now() - lastFetchTime < minimumFetchIntervalMs;
    platformLog.record('firebaseRemoteConfig', 'fetchAndActivate', [{ isFresh }]);
    if (isFresh) return false;
    if (!buildSettings.REMOTE_CONFIG_URL) throw new Error('REMOTE_CONFIG_URL is not set');
    activated = await fetchValues();
    lastFetchTime = Date.now();
    return true;
  },
  getAll: () => ({ ...defaults, ...activated }),
  getLastFetchTime: () => lastFetchTime,
};
