import { openBrowserDatabase } from '../browserDatabase';
import type { KeyValueStorage } from './types';

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => (await (await openBrowserDatabase()).get('keyValue', key)) ?? null,
  async setItem(key, value) {
    const transaction = (await openBrowserDatabase()).transaction('keyValue', 'readwrite');
    const put = transaction.store.put(value, key);
    // Otherwise the browser drops it when the page is left at this moment.
    transaction.commit();
    await Promise.all([put, transaction.done]);
  },
  removeItem: async (key) => (await openBrowserDatabase()).delete('keyValue', key),
};

export type { KeyValueStorage } from './types';
