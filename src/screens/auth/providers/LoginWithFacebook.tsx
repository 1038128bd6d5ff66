import { assertionGrantTypes } from '@/actions/session/types';
import { facebook } from '@/platform/facebook';
import { ProviderButton } from './ProviderButton';
import type { ThirdPartyAuthProps } from './types';
import { useProviderSignIn } from './useProviderSignIn';

export function LoginWithFacebook({ border, ...callbacks }: ThirdPartyAuthProps) {
  const { onAuthStarted, onAuthFailed } = callbacks;
  const signIn = useProviderSignIn('facebook', callbacks);

  const logIn = async () => {
    onAuthStarted();
    try {
      // Else the SDK goes on with the last account and never asks which one to use.
      facebook.logOut();
      const { isCancelled } = await facebook.logIn(['public_profile', 'email']);
      const assertion = isCancelled ? null : await facebook.getAccessToken();
      if (!assertion) return onAuthFailed();
      await signIn({ grantType: assertionGrantTypes.facebook, assertion });
    } catch (error) {
      onAuthFailed(error);
    }
  };

  return (
    <ProviderButton
      provider="facebook"
      title="Continue with Facebook"
      uri="icon_facebook"
      border={border}
      logIn={logIn}
    />
  );
}
