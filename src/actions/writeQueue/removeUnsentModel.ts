import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { getModelAssociations } from './associations';
import { isCountedIn, rehydrateModels } from './rehydrateModels';
import { getWaitingChildren } from './waitingChildren';

/** Takes a model out that only this device knows, with all that waits for it. */
export function removeUnsentModel(model: ClientResource): AppThunk {
  return (dispatch, getState) => {
    for (const child of getWaitingChildren(getState(), model.id)) {
      if (isClientId(child.id)) dispatch(removeUnsentModel(child));
    }
    const associations = getModelAssociations(getState, model);
    dispatch(
      rehydrateModels({
        targetModel: model,
        associations: associations.filter(({ association }) => isCountedIn(association, model.countedAt)),
        removeFromModels: { [model.type]: [{ key: 'id', value: model.id }] },
      }),
    );
  };
}
