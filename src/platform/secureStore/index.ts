import { keyValueStorage } from '../keyValueStorage';
import type { SecureStore } from './types';

const keyOf = (key: string) => `secure.${key}`;

/** A browser has no keychain: secrets lie in the origin's own storage, which other sites cannot read. */
export const secureStore: SecureStore = {
  getItem: (key) => keyValueStorage.getItem(keyOf(key)),
  setItem: (key, value) => keyValueStorage.setItem(keyOf(key), value),
  removeItem: (key) => keyValueStorage.removeItem(keyOf(key)),
};

export type { SecureStore } from './types';
