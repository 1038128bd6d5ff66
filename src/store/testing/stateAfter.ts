import type { Model } from '../models/types';
import { slicesReducer } from '../slicesReducer';
import type { AppAction, RootState } from '../types';

/** The state that a list of actions leads to. */
export const stateAfter = (actions: AppAction[], state?: RootState) =>
  actions.reduce<RootState>(slicesReducer, state ?? slicesReducer(undefined, { type: '' }));

export function withModels(...models: (Partial<Model> & { id: string; type: string })[]): AppAction {
  const byId: Record<string, Record<string, object>> = {};
  for (const model of models) byId[model.type] = { ...byId[model.type], [model.id]: model };
  return { type: 'UPDATE_MODELS_BY_ID', payload: { models: byId } };
}

export const signIn = { type: 'SET_SESSION', payload: { session: { authToken: 't', userId: '7' } } };
