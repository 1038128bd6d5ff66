import type { RootState } from '../types';
import type { UIPersistedState } from './uiPersistedSlice';

const nothing: Partial<UIPersistedState> = {};
const selectUIPersisted = (state: RootState): Partial<UIPersistedState> => state.uiPersisted ?? nothing;

export const selectNotificationPermissionShown = (state: RootState) =>
  selectUIPersisted(state).notificationPermissionShown ?? false;
export const selectScreenViewsByName = (name: string) => (state: RootState) =>
  selectUIPersisted(state).screenViews?.[name] ?? 0;
export const selectAdProtectedNavigationCount = (name: string) => (state: RootState) =>
  selectUIPersisted(state).adProtectedNavigationAttempts?.[name] ?? 0;
