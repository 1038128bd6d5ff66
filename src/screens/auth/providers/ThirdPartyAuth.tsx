import { appleSignIn } from '@/platform/appleSignIn';
import { facebook } from '@/platform/facebook';
import { googleSignIn } from '@/platform/googleSignIn';
import { LoginWithApple } from './LoginWithApple';
import { LoginWithFacebook } from './LoginWithFacebook';
import { LoginWithGoogle } from './LoginWithGoogle';
import type { ThirdPartyAuthProps } from './types';

export const hasProviders = () => googleSignIn.isAvailable || appleSignIn.isAvailable || facebook.isAvailable;

/** The ways to sign in with an account that the user has elsewhere. */
export const ThirdPartyAuth = (props: ThirdPartyAuthProps) => (
  <>
    {googleSignIn.isAvailable && <LoginWithGoogle {...props} />}
    {appleSignIn.isAvailable && <LoginWithApple {...props} />}
    {facebook.isAvailable && <LoginWithFacebook {...props} />}
  </>
);
