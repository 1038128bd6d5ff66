import omit from 'lodash/omit';
import { JSONApiError, NoConnectionError } from '@/api/errors';
import { getWritePath } from '@/api/paths';
import { updateModelsById } from '@/store/models/modelActions';
import type { ClientResource } from '@/store/models/types';
import { selectPOSTRequests } from '@/store/requests/requestsSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { canSend, createOnServer, type Prepare } from './createOnServer';
import { getCurrentId, withCurrentIds } from './serverIds';
import { type Creation, nothingNew, replaceWaiting, undoCreation } from './storeCreated';
import { getStoredModel, isOwnWrite, removeStoredModel } from './storedModels';

type Key = { type: string; id: string };

const getWaiting = (state: RootState, { type, id }: Key) =>
  getStoredModel(state, type, id) as ClientResource | undefined;

const getAnsweredStatus = (state: RootState, model: ClientResource) =>
  selectPOSTRequests(state)[`${getWritePath(model)}/${model.id}`]?.errors?.[0]?.status;

/** A refusal also tells that no earlier attempt has reached the server: there is nothing to delete there. */
const noteRefusal =
  (key: Key): AppThunk =>
  (dispatch, getState) => {
    const model = getWaiting(getState(), key);
    if (model?.markedForDelete) dispatch(removeStoredModel(key.type, key.id));
    else if (model)
      dispatch(
        updateModelsById({ [key.type]: { [key.id]: omit(model, 'editedSinceSent') as ClientResource } }),
      );
  };

/** Sends a model that has been waiting. Whatever does not reach the server goes on waiting. */
export const sendWaiting =
  (key: Key, prepare?: Prepare): AppThunk<Promise<Creation>> =>
  async (dispatch, getState) => {
    const { type, id } = key;
    const unsent = getWaiting(getState(), key);
    if (!unsent) {
      // Sent by an earlier commit, or deleted.
      const stored = getStoredModel(getState(), type, getCurrentId(id));
      return nothingNew(stored ? { status: 'stored', model: stored } : { status: 'failed' });
    }
    const isReady = unsent.markedForDelete || !prepare || (await dispatch(prepare(unsent)));
    const sent = getWaiting(getState(), key);
    if (!isReady || !sent) return nothingNew({ status: 'failed' });
    if (!isOwnWrite(getState(), sent)) return nothingNew({ status: 'waiting', id });

    const model = withCurrentIds(sent);
    // Noted before it goes out: the app may be closed before the answer comes.
    if (!sent.editedSinceSent && canSend(getState(), model))
      dispatch(updateModelsById({ [type]: { [id]: { ...sent, editedSinceSent: [] } } }));
    try {
      const answer = await dispatch(createOnServer(model, JSON.stringify(sent)));
      if (answer.status === 'created') {
        const waiting = getWaiting(getState(), key);
        const isKept = waiting && !waiting.markedForDelete && !answer.isOrphan;
        return dispatch(isKept ? replaceWaiting(sent, answer) : undoCreation(sent, answer));
      }
      const status = answer.status === 'failed' && getAnsweredStatus(getState(), sent);
      if (status === 404 || status === 403) dispatch(noteRefusal(key));
      // The server had it, and it was deleted since, on another device perhaps.
      if (status === 410) dispatch(removeStoredModel(type, id));
      return nothingNew(answer);
    } catch (error) {
      if (error instanceof JSONApiError) dispatch(noteRefusal(key));
      if (!(error instanceof NoConnectionError)) throw error;
      return nothingNew({ status: 'waiting', id });
    }
  };
