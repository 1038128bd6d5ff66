import partition from 'lodash/partition';
import { getModelAssociations } from '@/actions/writeQueue/associations';
import { deleteClientModel } from '@/actions/writeQueue/deleteClientModel';
import { dropWaitingModels } from '@/actions/writeQueue/dropWaitingModels';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { ClientResource } from '@/store/models/types';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { getWaitingCommands } from './waitingCommands';

/** Puts a model whose deletion was discarded back into its parents' lists. Its counters come with a fetch. */
const relist =
  (model: ClientResource): AppThunk =>
  (dispatch, getState) => {
    const parents = getModelAssociations(getState, model);
    const associations = parents.map(({ association }) => ({ association }));
    dispatch(rehydrateModels({ models: { [model.type]: {} }, targetModel: model, associations }));
  };

/** Drops these waiting models, or everything of the current user, and shows what the server has instead. */
export const clearModelsPendingSave =
  (models?: ClientResource[]): AppThunk =>
  (dispatch, getState) => {
    const discarded = models ?? selectModelsPendingSave(getState());
    const [made, known] = partition(discarded, ({ id }) => isClientId(id));
    // One whose answer got lost may be on the server, so it is deleted, not forgotten.
    for (const model of made) dispatch(deleteClientModel(model)).catch(() => undefined);

    for (const model of known) if (model.markedForDelete) dispatch(relist(model));
    dispatch(dropWaitingModels(known));
    if (selectIsOffline(getState())) return;
    for (const model of known) {
      const fetch = getWaitingCommands(model.type)?.fetch(model);
      if (fetch) dispatch(fetch);
    }
  };
