import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import pick from 'lodash/pick';
import pickBy from 'lodash/pickBy';
import { NoConnectionError } from '@/api/errors';
import { getWritePath } from '@/api/resourceTypes';
import type { ClientResource, Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { firstObject } from '@/utils/objects';
import { getModelAssociations } from './associations';
import { type Draft, withoutBookkeeping } from './clientResource';
import { deleteClientModel } from './deleteClientModel';
import { getTurnKey, inTurn } from './inTurn';
import { postClientModel } from './modelPost';
import { patchClientModel } from './patchClientModel';
import { rehydrateModels } from './rehydrateModels';
import { getCurrentId, rememberServerId, withCurrentIds } from './serverIds';
import { getStoredModel, isOwnWrite, toWaiting } from './storedModels';
import { storeWaiting } from './storeWaiting';
import { bindChildren, hasUnsentParent, toModelsById } from './waitingChildren';
import type { WriteResult } from './writeCommand';

interface Options {
  /** Fields that stay on this device. */
  localFields?: string[];
  /** Readies a model for its request; gives nothing when it can't be sent any more. */
  prepare?: (draft: Draft) => AppThunk<Promise<Draft | undefined>>;
}

export interface Creation {
  result: WriteResult;
  /** The new model, on the server or waiting. Absent when this call created nothing. */
  parent?: Model;
  /** Models that waited for it. They can be sent now. */
  children: ClientResource[];
}

/** Stores the server's copy of a new model that nobody waited for. */
const storeNew =
  (target: Model, answered: ModelsById): AppThunk<Creation> =>
  (dispatch, getState) => {
    const models = { ...answered, [target.type]: { ...answered[target.type], [target.id]: target } };
    const associations = getModelAssociations(getState, target);
    dispatch(rehydrateModels({ models, targetModel: target, associations }));
    return { result: { status: 'stored', model: target }, parent: target, children: [] };
  };

/**
 * Puts the server's copy of a new model in the place of the waiting one. The user may have changed or deleted
 * that one since it was sent: this is still to be told to the server.
 */
const replaceWaiting =
  (sent: ClientResource, target: Model, answered: ModelsById, localFields: string[]): AppThunk<Creation> =>
  (dispatch, getState) => {
    const { type, id: clientId, pendingUserId } = sent;
    const waiting = getStoredModel(getState(), type, clientId);
    const edits = pickBy(
      omit(withoutBookkeeping(waiting ?? {}), ['id', ...localFields]),
      (value, name) => !isEqual(value, sent[name]),
    );
    const changeset = { ...edits, id: target.id, type };
    const isEdited = Object.keys(edits).length > 0;

    let stored = target;
    if (!waiting) {
      const deletion = { markForDelete: true, countedAt: Date.now() };
      stored = toWaiting(getState(), { ...target, pendingUserId }, deletion);
    } else if (isEdited) {
      stored = { ...toWaiting(getState(), { ...target, ...edits, pendingUserId }), changeset };
    }

    rememberServerId(clientId, target.id);
    const children = bindChildren(getState(), clientId, target.id);
    const models = { ...answered, ...toModelsById(children) };
    models[type] = { ...answered[type], ...models[type], [target.id]: stored };
    dispatch(
      rehydrateModels({
        models,
        targetModel: target,
        associations: waiting && getModelAssociations(getState, target),
        removeFromModels: { [type]: [{ key: 'id', value: clientId }] },
        countedAt: waiting?.countedAt,
      }),
    );

    const path = `${getWritePath(target)}/${target.id}`;
    if (!waiting) dispatch(deleteClientModel(path)).catch(() => undefined);
    else if (isEdited) dispatch(patchClientModel(path, changeset)).catch(() => undefined);
    return { result: { status: 'stored', model: target }, parent: waiting && target, children };
  };

/** Creates a model of a type that may wait, or sends one that has been waiting. */
export function createWaitable(model: Draft, { localFields = [], prepare }: Options = {}) {
  const { type, id } = model;

  const send: AppThunk<Promise<Creation>> = async (dispatch, getState) => {
    const getWaiting = () =>
      isClientId(id) ? (getStoredModel(getState(), type, id) as ClientResource | undefined) : undefined;
    const nothing = (result: WriteResult): Creation => ({ result, children: [] });

    if (isClientId(id) && !getWaiting()) {
      // Sent by an earlier commit, or deleted.
      const stored = getStoredModel(getState(), type, getCurrentId(id));
      return nothing(stored ? { status: 'stored', model: stored } : { status: 'failed' });
    }
    const draft = prepare ? await dispatch(prepare(getWaiting() ?? model)) : (getWaiting() ?? model);
    const sent = getWaiting();
    if (!draft || (isClientId(id) && !sent)) return nothing({ status: 'failed' });
    if (sent && !isOwnWrite(getState(), sent)) return nothing({ status: 'waiting' });

    const current = withCurrentIds({ ...draft, ...sent });
    try {
      // A child can only be sent once the server knows its parent.
      if (hasUnsentParent(current)) throw new NoConnectionError();
      const body = omit(current, localFields) as Draft;
      // Two photos may differ in nothing but their files.
      const key = JSON.stringify(sent ?? model);
      const result = await dispatch(postClientModel(getWritePath(current), body, key).run);
      if (result.status !== 'stored') return nothing(result);
      const answered = result.model ?? {};
      const created = firstObject<Model>(answered[type]);
      if (!created) return nothing({ status: 'failed' });
      const target = { ...created, ...pickBy(pick(current, localFields), Boolean) };
      return dispatch(
        sent ? replaceWaiting(sent, target, answered, localFields) : storeNew(target, answered),
      );
    } catch (error) {
      if (!(error instanceof NoConnectionError)) throw error;
      const parent = sent ? undefined : dispatch(storeWaiting(current));
      return { result: { status: 'waiting' }, parent, children: [] };
    }
  };

  const command: AppThunk<Promise<Creation>> = (dispatch) =>
    isClientId(id) ? inTurn(getTurnKey({ type, id }), () => dispatch(send)) : dispatch(send);
  return command;
}
