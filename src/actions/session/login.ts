import { getUser } from '@/actions/fetch';
import { JSONApiError, NoConnectionError, QuarvelError } from '@/api/errors';
import type { Answer } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { User } from '@/store/models/resources';
import { selectCurrentUser, selectUsers } from '@/store/models/selectors';
import { getFetchState } from '@/store/requests/fetchState';
import { selectGETRequests } from '@/store/requests/requestsSelectors';
import { updateRequests } from '@/store/requests/requestsSlice';
import { selectSessionCache } from '@/store/session/sessionSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';
import { authenticate, toSession } from './authenticate';
import { matchesStoredCredentials, toStoredCredentials } from './credentials';
import { isNewUser } from './isNewUser';
import { loadUserData } from './loadUserData';
import { closeScreensOfOthers } from './logout';
import type { Credentials, TokenAnswer } from './types';

const openSession =
  (credentials: Credentials, answer: Answer<TokenAnswer>): AppThunk<Promise<User | null | undefined>> =>
  async (dispatch, getState) => {
    const userId = String(answer.data.id);
    // Slow on purpose, so it is made while the user is fetched.
    const digest = toStoredCredentials(credentials);
    const fetch = getUser(userId);
    await dispatch(fetch);
    const user = selectUsers(getState())?.[userId];
    if (!user) {
      const isMissing = getFetchState(selectGETRequests(getState()), fetch.request) === 'missing';
      const error = new QuarvelError(
        isMissing
          ? 'We were unable to find that user'
          : 'Your account couldn’t be loaded. Please try again in a moment.',
      );
      // The token request itself went well; the sign-in form shows its record.
      dispatch(updateRequests('oauth/token', 'POST', error));
      throw error;
    }
    const session = toSession(answer.data, await digest);
    dispatch(closeScreensOfOthers(userId));
    dispatch(setSession(session));
    dispatch(updateRequests('oauth/token', 'POST', answer));

    await dispatch(getUser(userId));
    dispatch(loadUserData());

    const { grantType } = credentials;
    const isNew = isNewUser(user);
    AnalyticsService.event(isNew ? 'user_join' : 'user_login', { userId, authenticated: true, grantType });
    AnalyticsService.login(user, isNew, grantType ?? '');
    return selectCurrentUser(getState());
  };

/** Without a connection only the last user can sign in again, with the same credentials. */
const restoreSession =
  (credentials: Credentials): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const cached = selectSessionCache(getState());
    if (!cached || !selectUsers(getState())?.[cached.userId]) return false;
    if (!(await matchesStoredCredentials(credentials, cached.credentials))) return false;
    dispatch(setSession(cached));
    return true;
  };

/** Signs in. Gives nothing when the server could not answer, and fails when it refused. */
export const login =
  (credentials: Credentials): AppThunk<Promise<User | null | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(authenticate(credentials));
      return answer?.data ? await dispatch(openSession(credentials, answer)) : undefined;
    } catch (error) {
      const params = error instanceof JSONApiError ? { type: 'json_api_error', message: error.message } : {};
      AnalyticsService.event('authentication_failed', params);
      if (error instanceof NoConnectionError && (await dispatch(restoreSession(credentials))))
        return undefined;
      dispatch(setSession(null));
      throw error;
    }
  };
