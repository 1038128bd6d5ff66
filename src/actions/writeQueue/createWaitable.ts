import omit from 'lodash/omit';
import pick from 'lodash/pick';
import pickBy from 'lodash/pickBy';
import { NoConnectionError } from '@/api/errors';
import type { Draft } from '@/store/models/drafts';
import { getModelType, type WaitingType } from '@/store/models/modelTypes';
import type { Resources } from '@/store/models/resources';
import type { ClientResource, Model } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { firstObject } from '@/utils/objects';
import type { AnyDraft } from './clientResource';
import { getTurnKey, inTurn } from './inTurn';
import { modelPost } from './modelPost';
import { getCurrentId, withCurrentIds } from './serverIds';
import { type Created, type Creation, replaceWaiting, storeNew, undoCreation } from './storeCreated';
import { getStoredModel, isOwnWrite } from './storedModels';
import { storeWaiting } from './storeWaiting';
import { hasUnsentParent } from './waitingChildren';
import type { WriteResult } from './writeCommand';

/** Readies a model for its request; gives nothing when it can't be sent any more. */
type Prepare = (model: AnyDraft) => AppThunk<Promise<AnyDraft | undefined>>;

const nothingNew = (result: WriteResult): Creation => ({ result, children: [] });

/** POSTs a model, under a key that tells equal ones apart. Gives the server's copy or what became of the write. */
const create =
  (model: AnyDraft, key: string): AppThunk<Promise<Created | WriteResult>> =>
  async (dispatch) => {
    // A child can only be sent once the server knows its parent.
    if (hasUnsentParent(model)) throw new NoConnectionError();
    const { localFields = [] } = getModelType(model.type);
    const result = await dispatch(modelPost(omit(model, localFields) as AnyDraft, key).run);
    if (result.status !== 'stored') return result;
    const answered = result.model ?? {};
    const created = firstObject<Model>(answered[model.type]);
    if (!created) return { status: 'failed' };
    return {
      status: 'created',
      target: { ...created, ...pickBy(pick(model, localFields), Boolean) },
      answered,
    };
  };

/** A model that nobody knows yet. Without a connection it begins to wait. */
const sendNew =
  (draft: AnyDraft, prepare?: Prepare): AppThunk<Promise<Creation>> =>
  async (dispatch) => {
    const prepared = prepare ? await dispatch(prepare(draft)) : draft;
    if (!prepared) return nothingNew({ status: 'failed' });
    const model = withCurrentIds(prepared);
    try {
      // Two photos may differ in nothing but their files, so the key is made from the whole draft.
      const answer = await dispatch(create(model, JSON.stringify(draft)));
      return answer.status === 'created' ? dispatch(storeNew(answer)) : nothingNew(answer);
    } catch (error) {
      if (!(error instanceof NoConnectionError)) throw error;
      const parent = dispatch(storeWaiting(model));
      return { result: { status: 'waiting', id: parent.id }, parent, children: [] };
    }
  };

/** A model that has been waiting. Whatever does not reach the server goes on waiting. */
const sendWaiting =
  ({ type, id }: { type: string; id: string }, prepare?: Prepare): AppThunk<Promise<Creation>> =>
  async (dispatch, getState) => {
    const getWaiting = () => getStoredModel(getState(), type, id) as ClientResource | undefined;
    const unsent = getWaiting();
    if (!unsent) {
      // Sent by an earlier commit, or deleted.
      const stored = getStoredModel(getState(), type, getCurrentId(id));
      return nothingNew(stored ? { status: 'stored', model: stored } : { status: 'failed' });
    }
    const isReady = !prepare || (await dispatch(prepare(unsent)));
    const sent = getWaiting();
    if (!isReady || !sent) return nothingNew({ status: 'failed' });
    if (!isOwnWrite(getState(), sent)) return nothingNew({ status: 'waiting', id });
    try {
      const answer = await dispatch(create(withCurrentIds(sent), JSON.stringify(sent)));
      if (answer.status !== 'created') return nothingNew(answer);
      return dispatch(getWaiting() ? replaceWaiting(sent, answer) : undoCreation(sent, answer));
    } catch (error) {
      if (!(error instanceof NoConnectionError)) throw error;
      return nothingNew({ status: 'waiting', id });
    }
  };

/** Creates a model of a type that may wait, or sends one that has been waiting. */
export function createWaitable<Type extends WaitingType>(draft: Draft<Type>, prepare?: Prepare) {
  const model: AnyDraft = draft;
  const { type, id } = model;
  const command: AppThunk<Promise<Creation>> = (dispatch) =>
    isClientId(id)
      ? inTurn(getTurnKey({ type, id }), () => dispatch(sendWaiting({ type, id }, prepare)))
      : dispatch(sendNew(model, prepare));
  // The server answers with the type that it was sent.
  return command as AppThunk<Promise<Creation<Resources[Type]>>>;
}
