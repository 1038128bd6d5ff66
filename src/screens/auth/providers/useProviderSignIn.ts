import { signIn } from '@/actions/session/signIn';
import type { Credentials } from '@/actions/session/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAppDispatch } from '@/store/react';
import type { AuthProvider, ThirdPartyAuthProps } from './types';

/** Exchanges what a provider vouches for against a session. Fails when the server refuses it. */
export function useProviderSignIn(
  provider: AuthProvider,
  { onAuthenticated, onAuthFailed }: Pick<ThirdPartyAuthProps, 'onAuthenticated' | 'onAuthFailed'>,
) {
  const dispatch = useAppDispatch();
  return async (credentials: Credentials) => {
    const session = await dispatch(signIn(credentials));
    if (!session) return onAuthFailed();
    if (provider !== 'facebook') AnalyticsService.event(`${provider}_authentication_success`);
    onAuthenticated(session.user, provider);
  };
}
