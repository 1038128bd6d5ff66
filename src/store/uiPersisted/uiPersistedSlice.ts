import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

export interface UIPersistedState {
  screenViews: Record<string, number>;
  adProtectedNavigationAttempts: Record<string, number>;
  notificationPermissionShown?: boolean;
}

export const defaultState: UIPersistedState = { screenViews: {}, adProtectedNavigationAttempts: {} };

function countUp(
  state: UIPersistedState,
  field: 'screenViews' | 'adProtectedNavigationAttempts',
  name: unknown,
) {
  if (typeof name !== 'string' || !name) return;
  state[field] = { ...state[field], [name]: (state[field]?.[name] ?? 0) + 1 };
}

export const uiPersistedReducer = createSliceReducer(defaultState, {
  [ActionTypes.UPDATE_PERSISTED_UI]: (state, { update }: { update: Partial<UIPersistedState> }) => {
    Object.assign(state, update);
  },
  [ActionTypes.UPDATE_SCREEN_VIEW_COUNT]: (state, payload?: { screenName?: string }) =>
    countUp(state, 'screenViews', payload?.screenName),
  [ActionTypes.INCREMENT_AD_PROTECTED_SCREEN_NAVIGATION_COUNT]: (
    state,
    payload?: { protectedScreenName?: string },
  ) => countUp(state, 'adProtectedNavigationAttempts', payload?.protectedScreenName),
});

export const updatePersistedUI = (update: Partial<UIPersistedState>) => ({
  type: ActionTypes.UPDATE_PERSISTED_UI,
  payload: { update },
});
export const incrementScreenViewCount = (screenName: string) => ({
  type: ActionTypes.UPDATE_SCREEN_VIEW_COUNT,
  payload: { screenName },
});
export const incrementAdProtectedNavigationCount = (protectedScreenName: string) => ({
  type: ActionTypes.INCREMENT_AD_PROTECTED_SCREEN_NAVIGATION_COUNT,
  payload: { protectedScreenName },
});
