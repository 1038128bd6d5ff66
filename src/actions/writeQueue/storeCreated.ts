import isEqual from 'lodash/isEqual';
import omit from 'lodash/omit';
import pick from 'lodash/pick';
import pickBy from 'lodash/pickBy';
import type { Changeset } from '@/store/models/drafts';
import { updateModelsById } from '@/store/models/modelActions';
import { getModelType, type WaitingType } from '@/store/models/modelTypes';
import type { ClientResource, Model, ModelsById } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { getModelAssociations } from './associations';
import { deleteSentModel } from './deleteSentModel';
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
  /** Its parent was deleted meanwhile. */
  isOrphan: boolean;
}

export interface Creation<T = Model> {
  result: WriteResult<T>;
  /** The new model, on the server or waiting. Absent when this call created nothing. */
  parent?: Model;
  /** Models that waited for it. They can be sent now. */
  children: ClientResource[];
}

export const nothingNew = (result: WriteResult): Creation => ({ result, children: [] });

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
      omit(pick(waiting, waiting.editedSinceSent ?? []), localFields),
      (value, name) => !isEqual(value, target[name]),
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

/** The user deleted the model, or its parent, before the creation was answered: the server shall not keep it. */
export const undoCreation =
  (sent: Model, { target, answered }: Created): AppThunk<Creation> =>
  (dispatch, getState) => {
    const { pendingUserId } = sent;
    const deletion = { markForDelete: true, countedAt: Date.now() };
    const stored = toWaiting(getState(), { ...target, pendingUserId }, deletion);
    rememberServerId(sent.id, target.id);
    dispatch(updateModelsById(withModel(answered, stored), removalOf(sent)));
    dispatch(deleteSentModel(target)).catch(() => undefined);
    return { result: { status: 'stored', model: target }, children: [] };
  };
