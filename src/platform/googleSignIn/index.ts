import { platformLog } from '../log';
import type { GoogleSignIn } from './types';

const record = (call: string) => platformLog.record('googleSignIn', call);

export const googleSignIn: GoogleSignIn = {
  configure: () => record('configure'),
  ensurePlayServices: async () => record('ensurePlayServices'),
  async signIn() {
    record('signIn');
    throw new Error('Google sign-in is not available in the browser');
  },
  isInProgressError: () => false,
  hasCurrentUser: () => false,
  revokeAccess: async () => record('revokeAccess'),
  signOut: async () => record('signOut'),
};

export type { GoogleSignIn } from './types';
