import {
  getCampground,
  getDumpStation,
  getList,
  getListItemsForList,
  getReview,
  getWaterStation,
} from '@/actions/fetch';
import { getModels } from '@/actions/getModels';
import { getModelAssociations } from '@/actions/writeQueue/associations';
import { dropWaitingModels } from '@/actions/writeQueue/dropWaitingModels';
import { rehydrateModels } from '@/actions/writeQueue/rehydrateModels';
import { pathSegment } from '@/api/paths';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { ClientResource } from '@/store/models/types';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';

const fetchers: Record<string, (model: ClientResource) => AppThunk<Promise<void>>> = {
  campgrounds: ({ id }) => getCampground(id),
  waterStations: ({ id }) => getWaterStation(id),
  dumpStations: ({ id }) => getDumpStation(id),
  mediaItems: ({ id }) =>
    getModels({ path: `media-items/${pathSegment(id)}`, modelTypeOverride: 'mediaItems' }),
  reviews: ({ id }) => getReview(id),
  lists: ({ id }) => getList(id),
  listItems: ({ listId }) => getListItemsForList(String(listId)),
};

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
  for (const model of changed) dispatch(fetchers[model.type](model));
};
