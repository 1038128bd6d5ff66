import { updateModelsById } from '@/store/models/modelActions';
import type { Model, RemovalsByType } from '@/store/models/types';

/** Takes waiting models out of the store; those of the server come back with their next fetch. */
export function dropWaitingModels(models: Model[]) {
  const removals: RemovalsByType = {};
  for (const { id, type } of models) {
    removals[type] ??= [];
    removals[type].push({ key: 'id', value: id });
  }
  return updateModelsById({}, removals);
}
