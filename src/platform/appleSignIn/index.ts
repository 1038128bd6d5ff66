import { askProvider, hasSignInStandIn } from '../signInStandIn';
import type { AppleSignIn } from './types';

const CANCELLED = '1001';

export const appleSignIn: AppleSignIn = {
  isAvailable: hasSignInStandIn,
  async signIn() {
    const { outcome, email } = await askProvider('Apple');
    if (outcome === 'cancelled') throw Object.assign(new Error('The user cancelled'), { code: CANCELLED });
    return { user: email, authorizationCode: email, fullName: null, realUserStatus: 1 };
  },
  isAuthorized: async () => hasSignInStandIn,
  isCancelledError: (error) => (error as { code?: unknown } | null)?.code === CANCELLED,
};
