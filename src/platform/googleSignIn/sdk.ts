import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { googleIosClientId } from '../accounts';
import { quiet } from '../quiet';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  isAvailable: true,
  configure: quiet((webClientId) => GoogleSignin.configure({ webClientId, iosClientId: googleIosClientId })),
  async ensurePlayServices() {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  },
  signIn: async () => (await GoogleSignin.signIn()).data?.idToken ?? null,
  isInProgressError: (error) => (error as { code?: string } | null)?.code === statusCodes.IN_PROGRESS,
  hasCurrentUser: () => GoogleSignin.getCurrentUser() !== null,
  async revokeAccess() {
    await GoogleSignin.revokeAccess();
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
