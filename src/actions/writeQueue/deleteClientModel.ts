import { NoConnectionError } from '@/api/errors';
import type { Answer } from '@/api/requests';
import { updateModelsById } from '@/store/models/modelActions';
import type { ClientResource, Model } from '@/store/models/types';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { getModelAssociations } from './associations';
import { getRemovals } from './getRemovals';
import { atOnce, getTurnKey, inTurn } from './inTurn';
import { type ModelKey, modelDelete } from './modelDelete';
import { rehydrateModels } from './rehydrateModels';
import { removeUnsentModel } from './removeUnsentModel';
import { getCurrentId } from './serverIds';
import { getStoredModel, toWaiting } from './storedModels';
import { type WriteCommand, type WriteResult, writeCommand } from './writeCommand';

function removeDeleted(type: string, id: string): AppThunk {
  return (dispatch, getState) => {
    const model = getStoredModel(getState(), type, id) ?? { id, type };
    const removeFromModels = getRemovals({ type, id });
    const associations = getModelAssociations(getState, model);
    const countedAt = 'countedAt' in model ? (model.countedAt as number) : undefined;
    dispatch(rehydrateModels({ targetModel: model, associations, removeFromModels, countedAt }));
  };
}

/** Hides a model until its deletion can be sent. */
function keepDeletionWaiting(stored: Model & Partial<ClientResource>): AppThunk {
  return (dispatch, getState) => {
    const { id, type, countedAt } = stored;
    const associations = getModelAssociations(getState, stored);
    const resource = toWaiting(getState(), stored, { markForDelete: true, countedAt: Date.now() });
    dispatch(rehydrateModels({ targetModel: stored, associations, countedAt }));
    dispatch(updateModelsById({ [type]: { [id]: resource } }));
  };
}

/** Deletes a model of a type that may wait, with its children and its share of its parents' counters. */
export const deleteClientModel = (model: ModelKey): WriteCommand<Answer> =>
  writeCommand(async (dispatch, getState): Promise<WriteResult<Answer>> => {
    const { type } = model;
    const id = getCurrentId(model.id);
    if (isClientId(id)) {
      const unsent = getStoredModel(getState(), type, id) as ClientResource | undefined;
      if (unsent) dispatch(removeUnsentModel(unsent));
      return { status: 'stored' };
    }

    const send = async (): Promise<WriteResult<Answer>> => {
      try {
        const result = await dispatch(modelDelete({ ...model, id }).run);
        if (result.status === 'stored') {
          // Deleted before, by a request whose answer got lost or by another device: only the rest must go.
          dispatch(result.model ? removeDeleted(type, id) : updateModelsById({}, getRemovals({ type, id })));
        }
        return result;
      } catch (error) {
        const stored = getStoredModel(getState(), type, id);
        if (!(error instanceof NoConnectionError) || !stored) throw error;
        dispatch(keepDeletionWaiting(stored));
        return { status: 'waiting' };
      }
    };
    const key = getTurnKey({ type, id });
    return selectIsOffline(getState()) ? atOnce(key, send) : inTurn(key, send);
  });
