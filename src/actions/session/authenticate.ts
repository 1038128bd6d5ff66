import { QuarvelError } from '@/api/errors';
import { type Answer, post } from '@/api/requests';
import { selectSession } from '@/store/session/sessionSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { Session } from '@/store/session/types';
import type { AppThunk } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { toStoredCredentials } from './credentials';
import type { Credentials, TokenAnswer } from './types';

export const authenticate = (credentials: Credentials): AppThunk<Promise<Answer<TokenAnswer> | undefined>> =>
  post<TokenAnswer>('oauth/token', { ...credentials, clientId: buildSettings.OAUTH_CLIENT_ID });

export const toSession = (answer: TokenAnswer, credentials?: Session['credentials']): Session => ({
  authToken: answer.access_token,
  refreshToken: answer.refresh_token,
  userId: String(answer.id),
  slug: answer.slug,
  email: answer.email,
  credentials,
});

/** Replaces the session's tokens. */
export const reAuthenticate =
  (credentials: Credentials): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(authenticate(credentials));
    if (!answer?.data) throw new QuarvelError('');
    const current = selectSession(getState());
    // Who signed out while the answer was on its way stays signed out.
    if ('refreshToken' in credentials && current?.refreshToken !== credentials.refreshToken) return;
    // Signing in without a connection is checked against the last real sign-in, which a renewal is not.
    const stored =
      credentials.grantType === 'refresh_token'
        ? current?.credentials
        : await toStoredCredentials(credentials);
    dispatch(setSession(toSession(answer.data, stored)));
  };
