import { isAxiosError } from 'axios';
import { selectSession } from '@/store/session/sessionSelectors';
import type { Session } from '@/store/session/types';
import type { AppThunk } from '@/store/types';
import { NoConnectionError, UnAuthenticatedError } from './errors';

type RenewTokens = () => AppThunk<Promise<void>>;

let renewTokens: RenewTokens | undefined;

/** The session lies above this folder, so it hands in how it gets new tokens. */
export const registerTokenRenewal = (command: RenewTokens) => {
  renewTokens = command;
};

const isTokenRefused = (error: unknown) =>
  error instanceof UnAuthenticatedError || (isAxiosError(error) && error.response?.status === 401);

/** Says whether the user of the refused token has another one now. */
const replaceToken =
  (refused: Session): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameUser = () => selectSession(getState())?.userId === refused.userId;
    const isReplaced = () => isSameUser() && selectSession(getState())?.authToken !== refused.authToken;
    if (!isSameUser() || isReplaced()) return isReplaced();
    try {
      if (renewTokens) await dispatch(renewTokens());
    } catch (error) {
      // The write has then failed for want of a connection as well, and may wait for one.
      if (error instanceof NoConnectionError && isSameUser()) throw error;
    }
    return isReplaced();
  };

/** Sends a request, and once more when its token is no longer taken and the same user gets another. */
export const withTokenRenewal =
  <Result>(send: () => Promise<Result>): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const session = selectSession(getState());
    try {
      return await send();
    } catch (error) {
      if (!session || !isTokenRefused(error) || !(await dispatch(replaceToken(session)))) throw error;
      return await send();
    }
  };
