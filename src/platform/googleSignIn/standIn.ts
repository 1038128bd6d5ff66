import { platformLog } from '../log';
import { askProvider, hasSignInStandIn } from '../signInStandIn';
import type { GoogleSignIn } from './types';

const record = (call: string) => platformLog.record('googleSignIn', call);

const IN_PROGRESS = 'IN_PROGRESS';

export const googleSignIn: GoogleSignIn = {
  isAvailable: hasSignInStandIn,
  configure: () => record('configure'),
  ensurePlayServices: async () => record('ensurePlayServices'),
  async signIn() {
    const { outcome, email } = await askProvider('Google');
    if (outcome === 'inProgress')
      throw Object.assign(new Error('Another sign-in is open'), { code: IN_PROGRESS });
    return outcome === 'cancelled' ? null : email;
  },
  isInProgressError: (error) => (error as { code?: unknown } | null)?.code === IN_PROGRESS,
  hasCurrentUser: () => false,
  revokeAccess: async () => record('revokeAccess'),
  signOut: async () => record('signOut'),
};
