import uniq from 'lodash/uniq';
import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

const MAX_ENTRIES = 20;

/** Ids of opened pages by model type, most recent first. */
export type HistoryState = Record<string, string[]>;

export const initialHistoryState: HistoryState = { campgrounds: [] };

export const historyReducer = createSliceReducer(initialHistoryState, {
  [ActionTypes.ADD_TO_HISTORY]: (state, { type, id }: { type: string; id: string }) => {
    state[type] = uniq([id, ...(state[type] ?? [])]).slice(0, MAX_ENTRIES);
  },
  [ActionTypes.FORGET_ACCOUNT]: () => initialHistoryState,
});

export const addToHistory = (type: string, id: string) => ({
  type: ActionTypes.ADD_TO_HISTORY,
  payload: { type, id },
});
