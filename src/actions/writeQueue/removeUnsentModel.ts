import { updateModelsById } from '@/store/models/modelActions';
import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { getModelAssociations } from './associations';
import { isCountedIn, rehydrateModels } from './rehydrateModels';
import { getWaitingChildren } from './waitingChildren';

/**
 * Takes a model out that was made on this device, with all that waits for it. One whose creation got no answer
 * stays hidden: the next attempt tells whether the server has it, and deletes it there.
 */
export function removeUnsentModel(model: ClientResource): AppThunk {
  return (dispatch, getState) => {
    const { id, type, countedAt, editedSinceSent, markedForDelete } = model;
    if (markedForDelete) return;
    for (const child of getWaitingChildren(getState(), id)) {
      if (isClientId(child.id)) dispatch(removeUnsentModel(child));
    }
    const associations = getModelAssociations(getState, model);
    dispatch(
      rehydrateModels({
        targetModel: model,
        associations: associations.filter(({ association }) => isCountedIn(association, countedAt)),
        removeFromModels: { [type]: [{ key: 'id', value: id }] },
      }),
    );
    if (editedSinceSent)
      dispatch(updateModelsById({ [type]: { [id]: { ...model, markedForDelete: true } } }));
  };
}
