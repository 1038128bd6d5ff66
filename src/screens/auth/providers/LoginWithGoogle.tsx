import { assertionGrantTypes } from '@/actions/session/types';
import { googleSignIn } from '@/platform/googleSignIn';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { QuarvelError } from '@/utils/errors';
import { ProviderButton } from './ProviderButton';
import type { ThirdPartyAuthProps } from './types';
import { useProviderSignIn } from './useProviderSignIn';

const MAX_ATTEMPTS = 3;

export function LoginWithGoogle({ border, ...callbacks }: ThirdPartyAuthProps) {
  const { onAuthStarted, onAuthFailed } = callbacks;
  const signIn = useProviderSignIn('google', callbacks);

  /** A sign-in that an earlier attempt left open blocks every later one. */
  const closeOpenSignIn = async () => {
    try {
      if (!googleSignIn.hasCurrentUser()) return;
      await googleSignIn.revokeAccess();
      await googleSignIn.signOut();
    } catch (error) {
      AnalyticsService.exception('google_authentication_failed', error);
      onAuthFailed(error);
    }
  };

  const logIn = async (attempt = 1): Promise<void> => {
    onAuthStarted();
    try {
      await googleSignIn.ensurePlayServices();
      const assertion = await googleSignIn.signIn();
      if (!assertion) throw new QuarvelError('Google gave no ID token');
      await signIn({ grantType: assertionGrantTypes.google, assertion });
    } catch (error) {
      if (!googleSignIn.isInProgressError(error) || attempt === MAX_ATTEMPTS) return onAuthFailed(error);
      await closeOpenSignIn();
      return logIn(attempt + 1);
    }
  };

  return (
    <ProviderButton
      provider="google"
      title="Continue with Google"
      uri="google_icon"
      border={border}
      logIn={logIn}
    />
  );
}
