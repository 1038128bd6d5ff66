import { getModelType } from '@/store/models/modelTypes';
import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { getModelAssociations } from './associations';
import type { AnyDraft } from './clientResource';
import { rehydrateModels } from './rehydrateModels';
import { withCurrentIds } from './serverIds';
import { toWaiting } from './storedModels';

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
