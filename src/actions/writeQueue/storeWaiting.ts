import { getModelType } from '@/store/models/modelTypes';
import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { getModelAssociations } from './associations';
import type { AnyDraft } from './clientResource';
import { rehydrateModels } from './rehydrateModels';
import { getCurrentId, withCurrentIds } from './serverIds';
import { getStoredModel, toWaiting } from './storedModels';

/** Keeps a new model waiting under a client id. */
export function storeWaiting<T extends AnyDraft>(draft: T): AppThunk<T & ClientResource> {
  return (dispatch, getState) => {
    const isCounted = Boolean(getModelType(draft.type).isCountedWaiting);
    const resource = toWaiting(getState(), withCurrentIds(draft), {
      countedAt: isCounted ? Date.now() : undefined,
    });
    dispatch(
      rehydrateModels({
        models: { [resource.type]: { [resource.id]: resource } },
        targetModel: resource,
        associations: isCounted ? getModelAssociations(getState, resource) : [],
      }),
    );
    return resource as T & ClientResource;
  };
}

/**
 * Keeps what a form makes before it goes out, as the form may be left, or the app closed, before an answer comes. Gives
 * nothing when an earlier save has kept it.
 */
export const keepNew =
  <T extends AnyDraft & { clientId: string }>(draft: T): AppThunk<(T & ClientResource) | undefined> =>
  (dispatch, getState) => {
    const { type, clientId } = draft;
    const isNew = getCurrentId(clientId) === clientId && !getStoredModel(getState(), type, clientId);
    return isNew ? dispatch(storeWaiting(draft)) : undefined;
  };
