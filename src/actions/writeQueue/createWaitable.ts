import omit from 'lodash/omit';
import { JSONApiError, NoConnectionError } from '@/api/errors';
import { getModelPath } from '@/api/paths';
import type { Changeset, Draft } from '@/store/models/drafts';
import { updateModelsById } from '@/store/models/modelActions';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { WaitingType } from '@/store/models/modelTypes';
import type { Resources } from '@/store/models/resources';
import type { ClientResource, Model } from '@/store/models/types';
import { selectPOSTRequests } from '@/store/requests/requestsSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk, RootState } from '@/store/types';
import { generateClientId, isClientId } from '@/utils/clientIds';
import { type AnyDraft, getChanges, getWrittenNames } from './clientResource';
import { canSend, createOnServer, type Prepare } from './createOnServer';
import { getTurnKey, inTurn } from './inTurn';
import { patchClientModel } from './patchClientModel';
import { removeUnsentModel } from './removeUnsentModel';
import { getCurrentId, rememberServerId, withCurrentIds } from './serverIds';
import { type Creation, nothingNew, storeCreated, undoCreation } from './storeCreated';
import { getStoredModel, removeStoredModel } from './storedModels';
import { storeWaiting } from './storeWaiting';
import { isOrphan } from './waitingChildren';
import { getMoment, hasLostParent } from './writeClock';

/** New models of open forms that the server may have got. Of what waits, the store knows it. */
const triedIds = new Set<string>();

const getAnsweredStatus = (state: RootState, model: ClientResource) =>
  selectPOSTRequests(state)[getModelPath(model)]?.errors?.[0]?.status;

/** A refusal also tells that no earlier attempt has reached the server: there is nothing to delete there. */
const noteRefusal =
  (model: ClientResource): AppThunk =>
  (dispatch) => {
    const { type, id, markedForDelete } = model;
    if (markedForDelete) dispatch(removeStoredModel(type, id));
    else dispatch(updateModelsById({ [type]: { [id]: omit(model, 'editedSinceSent') as ClientResource } }));
  };

/** The server had it, and it was deleted since, on another device perhaps. */
const forget =
  (model: ClientResource): AppThunk =>
  (dispatch) => {
    dispatch(removeUnsentModel(omit(model, ['markedForDelete', 'editedSinceSent']) as ClientResource));
    dispatch(removeStoredModel(model.type, model.id));
  };

/** A further save of what has reached the server: only what is new in it is sent. */
const saveAgain =
  (model: ClientResource, stored: Model): AppThunk<Promise<Creation>> =>
  async (dispatch, getState) => {
    const { id, type } = stored;
    const changes = getChanges(withCurrentIds(model), getWrittenNames(model), stored);
    if (Object.keys(changes).length === 0)
      return { result: { status: 'stored', model: stored }, parent: stored, children: [] };
    const result = await dispatch(patchClientModel({ ...changes, id, type } as Changeset<WaitingType>).run);
    return { result, parent: getStoredModel(getState(), type, id), children: [] };
  };

/** Sends a model that the server is not known to have. One that waits goes on waiting until it is there. */
const create =
  (model: ClientResource, key: string, prepare?: Prepare): AppThunk<Promise<Creation>> =>
  async (dispatch, getState) => {
    const { type, id } = model;
    const getWaiting = () => getStoredModel(getState(), type, id) as ClientResource | undefined;

    // A screen may have loaded what the server got by a save that seemed to fail.
    if (!getWaiting()) {
      const models = Object.values(selectModelsByTypeById(getState())[type] ?? {});
      const loaded = models.find(({ clientId }) => clientId === id);
      if (loaded) rememberServerId(id, loaded.id);
    }

    const currentId = getCurrentId(id);
    const stored = getWaiting() ?? getStoredModel(getState(), type, currentId);
    if (model.pendingSave) {
      // Sent by an earlier commit, or deleted.
      if (!getWaiting())
        return nothingNew(stored ? { status: 'stored', model: stored } : { status: 'failed' });
    } else if (currentId !== id && (!stored || (stored.markedForDelete && !isClientId(stored.id)))) {
      // Deleted since it was sent, with its form still open: whoever saves it again wants it anew.
      const newId = generateClientId();
      rememberServerId(id, newId);
      return dispatch(createWaitable({ ...model, id: newId, clientId: newId } as never, prepare));
    } else if (stored) {
      if (!isClientId(stored.id)) return dispatch(saveAgain(model, stored));
      if (stored.markedForDelete)
        dispatch(updateModelsById({ [type]: { [id]: omit(stored, 'markedForDelete') as ClientResource } }));
      await dispatch(patchClientModel(model as never));
    }

    const known = getWaiting() ?? model;
    const prepared = known.markedForDelete || !prepare ? known : await dispatch(prepare(known));
    const waiting = getWaiting();
    if (!prepared || (known.pendingSave && !waiting)) return nothingNew({ status: 'failed' });
    const sent = { ...withCurrentIds(waiting ?? (prepared as ClientResource)), id, clientId: id };
    if (isOrphan(getState(), sent)) {
      if (waiting) dispatch(removeStoredModel(type, id));
      return nothingNew({ status: 'failed' });
    }
    const isSent = canSend(getState(), sent);
    const isTried = triedIds.has(id);
    const edited = waiting?.editedSinceSent ?? (isTried ? getWrittenNames(sent) : []);
    // Noted before it goes out: the app may be closed before the answer comes.
    if (isSent && waiting && !waiting.editedSinceSent)
      dispatch(updateModelsById({ [type]: { [id]: { ...waiting, editedSinceSent: [] } } }));
    else if (isSent && !waiting) triedIds.add(id);

    const startedAt = getMoment();
    try {
      const answer = await dispatch(createOnServer(sent, key));
      const latest = getWaiting();
      if (answer.status === 'created') {
        const isLeft = waiting && (!latest || latest.markedForDelete);
        return dispatch(
          isLeft || answer.isOrphan
            ? undoCreation(sent, answer)
            : storeCreated(latest ?? sent, latest?.editedSinceSent ?? edited, answer),
        );
      }
      if (!latest) return nothingNew(answer);
      const status = answer.status === 'failed' && getAnsweredStatus(getState(), sent);
      if (![403, 404, 410].includes(Number(status)))
        return nothingNew({ status: 'waiting', id, hasFailed: answer.status === 'failed' });
      // Gone is what the server had, or else what this was written for.
      dispatch(status === 410 && waiting?.editedSinceSent ? forget(latest) : noteRefusal(latest));
      return nothingNew(answer);
    } catch (error) {
      const latest = getWaiting();
      if (error instanceof JSONApiError) {
        triedIds.delete(id);
        if (latest) dispatch(noteRefusal(latest));
      }
      if (!(error instanceof NoConnectionError)) throw error;
      if (waiting) return nothingNew({ status: 'waiting', id });
      if (hasLostParent(sent, selectModelsByTypeById(getState()), startedAt)) throw error;
      const parent = dispatch(
        storeWaiting({ ...sent, ...((isSent || isTried) && { editedSinceSent: edited }) }),
      );
      return { result: { status: 'waiting', id }, parent, children: [] };
    }
  };

/**
 * Creates a model of a type that may wait, or sends one that has been waiting. A form that draws the client id when
 * it opens can save as often as it likes: it stays one model, as it was saved last.
 */
export function createWaitable<Type extends WaitingType>(draft: Draft<Type>, prepare?: Prepare) {
  const model: AnyDraft = draft;
  const command: AppThunk<Promise<Creation>> = (dispatch, getState) => {
    const id = String(model.id ?? model.clientId ?? generateClientId());
    const pendingUserId = model.pendingUserId ?? selectCurrentUserId(getState());
    // Whoever presses twice means one thing, unless it bears a name of its own.
    const key = model.id || model.clientId ? id : JSON.stringify(model);
    const own = { ...model, id, clientId: id, pendingUserId } as ClientResource;
    return inTurn(getTurnKey(own), () => dispatch(create(own, key, prepare)));
  };
  // The server answers with the type that it was sent.
  return command as AppThunk<Promise<Creation<Resources[Type]>>>;
}
