import { ActionTypes } from '@/store/ActionTypes';
import type { ActiveModelIds, ModelsById, PagingRecord, RemovalsByType } from './types';

export const updateModelsById = (models?: ModelsById, removeFromModels?: RemovalsByType) => ({
  type: ActionTypes.UPDATE_MODELS_BY_ID,
  payload: { models, removeFromModels },
});

export const updateActiveModels = (activeModels: ActiveModelIds) => ({
  type: ActionTypes.UPDATE_ACTIVE_MODELS,
  payload: { activeModels },
});

export const updateModelMeta = (meta: Partial<PagingRecord> | undefined, modelType: string) => ({
  type: ActionTypes.UPDATE_MODEL_META,
  payload: { meta, modelType },
});

export const resetModelMeta = (modelType: string) => ({
  type: ActionTypes.RESET_MODEL_META,
  payload: { modelType },
});
