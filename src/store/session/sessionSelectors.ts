import { createSelector } from 'reselect';
import type { RootState } from '@/store/rootReducer';
import { initialSessionState } from './sessionSlice';

const selectSessionState = (state: RootState) => state.session ?? initialSessionState;

export const selectSession = (state: RootState) => selectSessionState(state).session;
export const selectSessionCache = (state: RootState) => selectSessionState(state).sessionCache;
export const selectHasMigratedSession = (state: RootState) => selectSessionState(state).hasMigratedSession;
export const selectSessionTimestamp = (state: RootState) => selectSessionState(state).sessionTimestamp;
export const selectPreviousSessionTimestamp = (state: RootState) =>
  selectSessionState(state).previousSessionTimestamp;
export const selectSecondsBetweenPreviousSession = (state: RootState) =>
  selectSessionState(state).secondsBetweenPreviousSession;
export const selectFirstAppSession = (state: RootState) => selectSessionState(state).firstAppSession;

export const selectAuthToken = createSelector(selectSession, (session) => session?.authToken ?? null);
export const selectIsAuthenticated = createSelector(selectAuthToken, Boolean);
export const selectCurrentUserId = createSelector(selectSession, (session) =>
  session?.userId ? String(session.userId) : null,
);
export const selectCurrentUserEmail = createSelector(selectSession, (session) =>
  session?.email ? String(session.email) : null,
);
