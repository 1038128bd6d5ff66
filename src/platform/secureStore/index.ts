import type { SecureStore } from './types';

/** A browser has no keychain. */
export const secureStore: SecureStore | undefined = undefined;
