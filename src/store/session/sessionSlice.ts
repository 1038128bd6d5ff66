import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';
import { isWeb } from '@/utils/platform';
import type { Session, SessionState } from './types';

export const initialSessionState: SessionState = {
  session: null,
  sessionCache: null,
  hasMigratedSession: false,
  firstAppSession: true,
};

export const setSession = (session: Session | null) => ({
  type: ActionTypes.SET_SESSION,
  payload: { session },
});
/** After the deletion of an account: takes what the sign-out leaves for the user's next sign-in. */
export const forgetAccount = () => ({ type: ActionTypes.FORGET_ACCOUNT });
export const setSessionTimeStamp = (time: string) => ({
  type: ActionTypes.SET_SESSION_TIMESTAMP,
  payload: time,
});
export const setPreviousSessionTimeStamp = (time: string) => ({
  type: ActionTypes.SET_PREVIOUS_SESSION_TIMESTAMP,
  payload: time,
});
export const setSecondsBetweenPreviousSession = (seconds: number) => ({
  type: ActionTypes.SET_SECONDS_BETWEEN_PREVIOUS_SESSION,
  payload: seconds,
});
export const setFirstAppSession = (flag: boolean) => ({
  type: ActionTypes.SET_FIRST_APP_SESSION,
  payload: flag,
});

export const sessionReducer = createSliceReducer(initialSessionState, {
  SET_SESSION: (state, { session }: { session: Session | null }) => {
    state.session = session;
    // Browsers have no keychain: whoever uses one next could take the tokens from its storage.
    state.sessionCache = session ?? (isWeb ? null : state.sessionCache);
    state.hasMigratedSession = true;
  },
  FORGET_ACCOUNT: (state) => {
    state.session = null;
    state.sessionCache = null;
  },
  SET_SESSION_TIMESTAMP: (state, time: string) => {
    state.sessionTimestamp = time;
  },
  SET_PREVIOUS_SESSION_TIMESTAMP: (state, time: string) => {
    state.previousSessionTimestamp = time;
  },
  SET_SECONDS_BETWEEN_PREVIOUS_SESSION: (state, seconds: number) => {
    state.secondsBetweenPreviousSession = seconds;
  },
  SET_FIRST_APP_SESSION: (state, flag: boolean) => {
    state.firstAppSession = flag;
  },
});
