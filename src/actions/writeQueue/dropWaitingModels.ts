import partition from 'lodash/partition';
import { updateModelsById } from '@/store/models/modelActions';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { ClientResource, Model, RemovalsByType } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { withoutBookkeeping } from './clientResource';
import { getTurnKey, inTurn } from './inTurn';
import { removeUnsentModel } from './removeUnsentModel';
import { getStoredModel } from './storedModels';
import { toModelsById } from './waitingChildren';

/** Takes waiting models out of the store; those of the server come back with their next fetch. */
export function dropWaitingModels(models: Model[]) {
  const removals: RemovalsByType = {};
  const uploading: Model[] = [];
  for (const model of models) {
    const { id, type, path } = model;
    removals[type] ??= [];
    removals[type].push({ key: 'id', value: id });
    // Its file is nowhere else.
    if (path && !isClientId(id)) uploading.push(withoutBookkeeping(model));
  }
  return updateModelsById(toModelsById(uploading), removals);
}

/**
 * Gives up what the signed-in user has not sent. What the server may have got is deleted there when they sign in again.
 */
export const giveUpWaiting = (): AppThunk => (dispatch, getState) => {
  const [made, changed] = partition(selectModelsPendingSave(getState()), ({ id }) => isClientId(id));
  for (const model of made) {
    const giveUp = () => {
      const kept = getStoredModel(getState(), model.type, model.id);
      if (kept) dispatch(removeUnsentModel(kept as ClientResource));
    };
    // A photo on its way may arrive: its file needs no session, but to delete its empty frame would.
    if (model.path && model.editedSinceSent) void inTurn(getTurnKey(model), async () => giveUp());
    else giveUp();
  }
  dispatch(dropWaitingModels(changed));
};
