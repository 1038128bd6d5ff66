import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { isIos } from '@/utils/platform';
import type { AppleSignIn } from './types';

export const appleSignIn: AppleSignIn = {
  isAvailable: isIos,
  async signIn() {
    const { user, authorizationCode, fullName, realUserStatus } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    });
    return { user, authorizationCode, fullName: fullName && { ...fullName }, realUserStatus };
  },
  isAuthorized: async (user) =>
    (await getCredentialStateAsync(user)) === AppleAuthenticationCredentialState.AUTHORIZED,
  // The system's own code, and the name this SDK gives it.
  isCancelledError: (error) =>
    ['1001', 'ERR_REQUEST_CANCELED'].includes(String((error as { code?: unknown } | null)?.code)),
};
