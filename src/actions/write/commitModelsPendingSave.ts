import type { Draft } from '@/actions/writeQueue/clientResource';
import { getCurrentTurn, getTurnKey } from '@/actions/writeQueue/inTurn';
import type { Changeset } from '@/actions/writeQueue/modelPatch';
import { getStoredModel, isOwnWrite } from '@/actions/writeQueue/storedModels';
import type { WriteCommand } from '@/actions/writeQueue/writeCommand';
import { QuarvelError } from '@/api/errors';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { WaitingType } from '@/store/models/modelTypes';
import type { ClientResource } from '@/store/models/types';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { assertIsDefined } from '@/utils/guards';
import {
  patchCampground,
  patchDumpStation,
  patchWaterStation,
  postCampground,
  postDumpStation,
  postWaterStation,
} from './campgrounds';
import { deleteList, deleteListItem, patchList, patchListItems, postList, postListItem } from './lists';
import { deleteMediaItem, patchMediaItem, postMediaItem } from './mediaItems';
import { deleteReview, patchReview, postReview } from './reviews';

interface CommitCommands {
  post(model: Draft): WriteCommand;
  patch(changeset: Changeset): WriteCommand;
  delete?(id: string): WriteCommand<unknown>;
}

const commands: Record<WaitingType, CommitCommands> = {
  campgrounds: { post: postCampground, patch: patchCampground },
  waterStations: { post: postWaterStation, patch: patchWaterStation },
  dumpStations: { post: postDumpStation, patch: patchDumpStation },
  mediaItems: { post: postMediaItem, patch: patchMediaItem, delete: deleteMediaItem },
  reviews: { post: postReview, patch: patchReview, delete: deleteReview },
  lists: { post: postList, patch: patchList, delete: deleteList },
  listItems: { post: postListItem, patch: patchListItems, delete: deleteListItem },
};

/** The command that sends a waiting model. */
export function invokeCommitThunkForModel(model: ClientResource): WriteCommand<unknown> {
  const { id, type, markedForDelete, changeset } = model;
  const typeCommands: CommitCommands | undefined = commands[type as WaitingType];
  if (isClientId(id)) {
    assertIsDefined(typeCommands);
    return typeCommands.post(model);
  }
  if (markedForDelete) {
    const deleteCommand = typeCommands?.delete;
    assertIsDefined(deleteCommand);
    return deleteCommand(id);
  }
  if (!changeset) throw new QuarvelError('Malformed client resource');
  assertIsDefined(typeCommands);
  return typeCommands.patch(changeset as Changeset);
}

/** Sends a waiting model, after any write of it that is still under way, and as it is stored then. */
const commitModel =
  ({ id, type }: ClientResource): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = getTurnKey({ id, type });
    for (let turn = getCurrentTurn(key); turn; turn = getCurrentTurn(key)) await turn.catch(() => undefined);
    const model = getStoredModel(getState(), type, id);
    // Another user may have signed in meanwhile.
    if (!model?.pendingSave || !isOwnWrite(getState(), model)) return;
    try {
      // What the server refuses stays in the queue; the refusal is in the request's record.
      dispatch(invokeCommitThunkForModel(model as ClientResource)).catch(() => undefined);
    } catch (error) {
      AnalyticsService.exception('commit_models_pending_save_failed', error, { id, type });
    }
  };

/** Starts sending everything that waits for a connection. */
export const commitModelsPendingSave = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (selectIsOffline(getState())) return;
  for (const model of selectModelsPendingSave(getState())) dispatch(commitModel(model as ClientResource));
};
