import { assertionGrantTypes } from '@/actions/session/types';
import { appleSignIn } from '@/platform/appleSignIn';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { ProviderButton } from './ProviderButton';
import type { ThirdPartyAuthProps } from './types';
import { useProviderSignIn } from './useProviderSignIn';

export function LoginWithApple({ border, ...callbacks }: ThirdPartyAuthProps) {
  const { onAuthStarted, onAuthFailed } = callbacks;
  const signIn = useProviderSignIn('apple', callbacks);

  const logIn = async () => {
    onAuthStarted();
    AnalyticsService.event('apple_authentication_start');
    try {
      const { user, authorizationCode, fullName, realUserStatus } = await appleSignIn.signIn();
      if (!(await appleSignIn.isAuthorized(user)) || !authorizationCode) return onAuthFailed();
      await signIn({
        grantType: assertionGrantTypes.apple,
        assertion: authorizationCode,
        userInfo: JSON.stringify({ ...fullName, realUserStatus }),
      });
    } catch (error) {
      if (appleSignIn.isCancelledError(error))
        AnalyticsService.event('apple_authentication_cancelled', { e: error });
      else AnalyticsService.exception('apple_authentication_failed', error);
      onAuthFailed(error);
    }
  };

  return (
    <ProviderButton
      provider="apple"
      title="Continue with Apple"
      uri="icon_apple"
      tintColor="$colors-baseBlack"
      border={border}
      logIn={logIn}
    />
  );
}
