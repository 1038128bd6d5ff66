import { platformLog } from '../log';
import type { AppleSignIn } from './types';

export const appleSignIn: AppleSignIn = {
  isAvailable: async () => false,
  async signIn() {
    platformLog.record('appleSignIn', 'signIn');
    throw new Error('Sign in with Apple is not available in the browser');
  },
  isAuthorized: async () => false,
  isCancelledError: () => false,
};

export type { AppleCredential, AppleSignIn } from './types';
