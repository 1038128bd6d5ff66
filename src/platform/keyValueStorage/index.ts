import { openBrowserDatabase } from '../browserDatabase';
import type { KeyValueStorage } from './types';

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => (await (await openBrowserDatabase()).get('keyValue', key)) ?? null,
  async setItem(key, value) {
    await (await openBrowserDatabase()).put('keyValue', value, key);
  },
  removeItem: async (key) => (await openBrowserDatabase()).delete('keyValue', key),
};

export type { KeyValueStorage } from './types';
