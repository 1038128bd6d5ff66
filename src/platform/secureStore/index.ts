import { keyValueStorage } from '../keyValueStorage';
import type { SecureStore } from './types';

const keyOf = (key: string) => `quarvel.secure.${key}`;

/**
 * A browser has no keychain: secrets lie in the origin's own storage, which other sites cannot read. It is the one that
 * writes at once, so that no reload comes between a sign-out and the end of the tokens.
 */
export const secureStore: SecureStore = {
  async getItem(key) {
    const value = localStorage.getItem(keyOf(key));
    if (value !== null) return value;
    // Where earlier versions kept it.
    const earlier = await keyValueStorage.getItem(`secure.${key}`);
    if (earlier === null) return null;
    localStorage.setItem(keyOf(key), earlier);
    await keyValueStorage.removeItem(`secure.${key}`);
    return earlier;
  },
  setItem: async (key, value) => localStorage.setItem(keyOf(key), value),
  removeItem: async (key) => localStorage.removeItem(keyOf(key)),
};

export type { SecureStore } from './types';
