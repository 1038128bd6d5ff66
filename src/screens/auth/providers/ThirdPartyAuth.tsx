import { LoginWithApple } from './LoginWithApple';
import { LoginWithFacebook } from './LoginWithFacebook';
import { LoginWithGoogle } from './LoginWithGoogle';
import type { ThirdPartyAuthProps } from './types';

/** The ways to sign in with an account that the user has elsewhere. */
export const ThirdPartyAuth = (props: ThirdPartyAuthProps) => (
  <>
    <LoginWithGoogle {...props} />
    <LoginWithApple {...props} />
    <LoginWithFacebook {...props} />
  </>
);

export type { AuthProvider, ThirdPartyAuthProps } from './types';
