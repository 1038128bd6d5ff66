import { selectCurrentUserId, selectSession } from '@/store/session/sessionSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { StoredCredentials } from '@/store/session/types';
import type { AppThunk } from '@/store/types';
import { matchesSecretDigest, secretDigest } from '@/utils/digest';
import type { Credentials } from './types';

function getSecret(credentials: Credentials): string {
  if ('password' in credentials) return credentials.password;
  return 'assertion' in credentials ? credentials.assertion : credentials.refreshToken;
}

const getPublicPart = (credentials: Credentials) => ({
  grantType: credentials.grantType,
  ...('username' in credentials && { username: credentials.username }),
  ...('userInfo' in credentials && credentials.userInfo && { userInfo: credentials.userInfo }),
});

export const toStoredCredentials = async (credentials: Credentials): Promise<StoredCredentials> => ({
  ...getPublicPart(credentials),
  secretDigest: await secretDigest(getSecret(credentials)),
});

/** After a change of the password only the new one signs in without a connection. */
export const renewPasswordDigest =
  (password: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = selectCurrentUserId(getState());
    const digest = await secretDigest(password);
    // That takes its time: somebody else may have signed in.
    const session = selectSession(getState());
    if (session?.userId !== userId || session.credentials?.grantType !== 'password') return;
    dispatch(setSession({ ...session, credentials: { ...session.credentials, secretDigest: digest } }));
  };

export async function matchesStoredCredentials(
  credentials: Credentials,
  stored?: StoredCredentials,
): Promise<boolean> {
  if (!stored) return false;
  const { grantType, username, userInfo } = getPublicPart(credentials) as Partial<StoredCredentials>;
  const isSameUser =
    grantType === stored.grantType && username === stored.username && userInfo === stored.userInfo;
  return isSameUser && matchesSecretDigest(getSecret(credentials), stored.secretDigest);
}
