import type { User } from '@/store/models/resources';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { login } from './login';
import type { Credentials } from './types';

/**
 * Signs in for a form: gives nothing when nobody is signed in afterwards, though `login` did not fail. There is no
 * user record after a sign-in without a connection.
 */
export const signIn =
  (credentials: Credentials): AppThunk<Promise<{ user?: User | null } | undefined>> =>
  async (dispatch, getState) => {
    const user = await dispatch(login(credentials));
    return selectIsAuthenticated(getState()) ? { user } : undefined;
  };
