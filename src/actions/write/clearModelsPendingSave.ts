import { getModelAssociations } from '@/actions/writeQueue/associations';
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

/** Drops everything that waits, and shows what the server has instead. */
export const clearModelsPendingSave = (): AppThunk => (dispatch, getState) => {
  const changed = selectModelsPendingSave(getState()).filter(({ id }) => !isClientId(id)) as ClientResource[];
  for (const model of changed) if (model.markedForDelete) dispatch(relist(model));
  dispatch(dropWaitingModels(selectModelsPendingSave(getState())));
  if (selectIsOffline(getState())) return;
  for (const model of changed) {
    const fetch = getWaitingCommands(model.type)?.fetch(model);
    if (fetch) dispatch(fetch);
  }
};
