import * as Native from 'expo-secure-store';
import type { SecureStore } from './types';

// Push messages wake the app while the phone is locked.
const options = { keychainAccessible: Native.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStore: SecureStore = {
  getItem: (key) => Native.getItemAsync(key, options),
  setItem: (key, value) => Native.setItemAsync(key, value, options),
};
