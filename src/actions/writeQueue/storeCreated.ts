import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import pickBy from 'lodash/pickBy';
import type { Changeset } from '@/store/models/drafts';
import { getModelType, type WaitingType } from '@/store/models/modelTypes';
import type { ClientResource, Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { getModelAssociations } from './associations';
import { withoutBookkeeping } from './clientResource';
import { deleteClientModel } from './deleteClientModel';
import { patchClientModel } from './patchClientModel';
import { rehydrateModels } from './rehydrateModels';
import { rememberServerId } from './serverIds';
import { getStoredModel, toWaiting } from './storedModels';
import { bindChildren, toModelsById } from './waitingChildren';
import type { WriteResult } from './writeCommand';

/** The server's copy of a new model, and all models of the answer. */
export interface Created {
  status: 'created';
  target: Model;
  answered: ModelsById;
}

export interface Creation<T = Model> {
  result: WriteResult<T>;
  /** The new model, on the server or waiting. Absent when this call created nothing. */
  parent?: Model;
  /** Models that waited for it. They can be sent now. */
  children: ClientResource[];
}

/** The answer's models with `model` in the place of the server's copy. */
const withModel = (models: ModelsById, model: Model): ModelsById => ({
  ...models,
  [model.type]: { ...models[model.type], [model.id]: model },
});

const removalOf = ({ type, id }: Model) => ({ [type]: [{ key: 'id', value: id }] });

/** Stores a new model that nobody waited for. */
export const storeNew =
  ({ target, answered }: Created): AppThunk<Creation> =>
  (dispatch, getState) => {
    const associations = getModelAssociations(getState, target);
    dispatch(rehydrateModels({ models: withModel(answered, target), targetModel: target, associations }));
    return { result: { status: 'stored', model: target }, parent: target, children: [] };
  };

/**
 * Puts the server's copy in the place of the waiting one, also where other models name it. What the user has
 * changed since it was sent still has to be told.
 */
export const replaceWaiting =
  (sent: ClientResource, { target, answered }: Created): AppThunk<Creation> =>
  (dispatch, getState) => {
    const waiting = getStoredModel(getState(), sent.type, sent.id) as ClientResource;
    const { localFields = [] } = getModelType(sent.type);
    const edits = pickBy(
      omit(withoutBookkeeping(waiting), ['id', ...localFields]),
      (value, name) => !isEqual(value, sent[name]),
    );
    const isEdited = Object.keys(edits).length > 0;
    const changeset = { ...edits, id: target.id, type: sent.type } as Changeset<WaitingType>;
    const { pendingUserId } = sent;
    const stored = isEdited
      ? { ...toWaiting(getState(), { ...target, ...edits, pendingUserId }), changeset }
      : target;

    rememberServerId(sent.id, target.id);
    const children = bindChildren(getState(), sent.id, target.id);
    dispatch(
      rehydrateModels({
        models: withModel({ ...answered, ...toModelsById(children) }, stored),
        targetModel: target,
        associations: getModelAssociations(getState, target),
        removeFromModels: removalOf(sent),
        countedAt: waiting.countedAt,
      }),
    );
    if (isEdited) dispatch(patchClientModel(changeset)).catch(() => undefined);
    return { result: { status: 'stored', model: target }, parent: target, children };
  };

/** The user deleted the model while it was being sent: the server has to delete it too. */
export const undoCreation =
  (sent: ClientResource, { target, answered }: Created): AppThunk<Creation> =>
  (dispatch, getState) => {
    const { pendingUserId } = sent;
    const deletion = { markForDelete: true, countedAt: Date.now() };
    const stored = toWaiting(getState(), { ...target, pendingUserId }, deletion);
    rememberServerId(sent.id, target.id);
    dispatch(rehydrateModels({ models: withModel(answered, stored) }));
    dispatch(deleteClientModel(target)).catch(() => undefined);
    return { result: { status: 'stored', model: target }, children: [] };
  };
