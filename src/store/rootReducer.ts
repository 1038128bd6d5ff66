import { ActionTypes } from './ActionTypes';
import type { AppAction } from './createSliceReducer';
import { slicesReducer } from './slicesReducer';

export type RootState = ReturnType<typeof slicesReducer>;

/** The slices, each of which a restore replaces as a whole. */
export function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  const next = slicesReducer(state, action);
  return action.type === ActionTypes.RESTORE_SLICES ? { ...next, ...action.payload } : next;
}
