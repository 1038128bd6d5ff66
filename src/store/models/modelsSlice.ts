import { ActionTypes } from '@/store/ActionTypes';
import type { AppAction } from '@/store/createSliceReducer';
import { mergeModels } from './mergeModels';
import type {
  ActiveModelIds,
  ModelMeta,
  ModelsById,
  ModelsState,
  PagingRecord,
  RemovalsByType,
} from './types';

export * from './modelActions';

export const initialModelsState: ModelsState = { modelsById: {}, activeModelIds: {}, modelMeta: {} };

type ModelsPayload = { models?: ModelsById; removeFromModels?: RemovalsByType };
type MetaPayload = { meta?: Partial<PagingRecord>; modelType: string };

function updateModels(state: ModelsById, { models = {}, removeFromModels = {} }: ModelsPayload): ModelsById {
  const next = { ...state };
  for (const type of Object.keys({ ...models, ...removeFromModels })) {
    next[type] = mergeModels(state[type], models[type], removeFromModels[type]);
  }
  return next;
}

function replaceLists(state: ActiveModelIds, lists: ActiveModelIds): ActiveModelIds {
  const next = { ...state };
  for (const childType in lists) {
    next[childType] = { ...next[childType] };
    for (const parentKey in lists[childType]) {
      next[childType][parentKey] = { ...next[childType][parentKey], ...lists[childType][parentKey] };
    }
  }
  return next;
}

function updateMeta(state: ModelMeta, { meta, modelType }: MetaPayload): ModelMeta {
  return { ...state, [modelType]: { ...state[modelType], ...meta } };
}

function resetMeta(state: ModelMeta, modelType: string): ModelMeta {
  if (!(modelType in state)) return state;
  const { [modelType]: _dropped, ...rest } = state;
  return rest;
}

// Written by hand: working copies would freeze and walk thousands of models at every answer.
export function modelsReducer(state: ModelsState = initialModelsState, action: AppAction): ModelsState {
  switch (action.type) {
    case ActionTypes.UPDATE_MODELS_BY_ID:
      return { ...state, modelsById: updateModels(state.modelsById, action.payload) };
    case ActionTypes.UPDATE_ACTIVE_MODELS:
      return { ...state, activeModelIds: replaceLists(state.activeModelIds, action.payload.activeModels) };
    case ActionTypes.UPDATE_MODEL_META:
      return { ...state, modelMeta: updateMeta(state.modelMeta, action.payload) };
    case ActionTypes.RESET_MODEL_META: {
      const modelMeta = resetMeta(state.modelMeta, action.payload.modelType);
      return modelMeta === state.modelMeta ? state : { ...state, modelMeta };
    }
    case ActionTypes.FORGET_LOADS:
      return { ...state, modelMeta: {} };
    case ActionTypes.FORGET_ACCOUNT:
      return { ...state, activeModelIds: {}, modelMeta: {} };
    default:
      return state;
  }
}
