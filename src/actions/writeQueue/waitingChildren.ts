import type { Draft } from '@/store/models/drafts';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import { getParents, type WaitingType } from '@/store/models/modelTypes';
import type { ClientResource, Model, ModelsById } from '@/store/models/types';
import type { RootState } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import type { AnyDraft } from './clientResource';
import { isBeingDeleted } from './deletions';

/** Whether a model hangs on one that the server does not know yet, or not for much longer. */
export const lacksParent = (model: AnyDraft) =>
  getParents(model).some((parent) => isClientId(parent.id) || isBeingDeleted(parent));

/** Whether a model hangs on one that was made on this device and deleted before it was sent. */
export const isOrphan = (state: RootState, model: AnyDraft) => {
  const all = Object.values(selectModelsByTypeById(state));
  return getParents(model).some(({ id }) => isClientId(id) && !all.some((byId) => byId[id]));
};

/** The waiting models that name a model made on this device as their parent. */
export const getWaitingChildren = (state: RootState, clientId: string) =>
  Object.values(selectModelsByTypeById(state))
    .flatMap((models) => Object.values(models) as ClientResource[])
    .filter((model) => model.pendingSave && getParents(model).some(({ id }) => id === clientId));

const rebind = <T extends object>(fields: T, clientId: string, serverId: string) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, value === clientId ? serverId : value]),
  ) as T;

/** The waiting children of a client id with the id that the server has given their parent. */
export function bindChildren(state: RootState, clientId: string, serverId: string): ClientResource[] {
  return getWaitingChildren(state, clientId).map((child) => ({
    ...rebind(child, clientId, serverId),
    ...(child.changeset && { changeset: rebind(child.changeset, clientId, serverId) }),
  }));
}

export const ofType = <Type extends WaitingType>(models: Model[], type: Type) =>
  models.filter((model) => model.type === type) as Draft<Type>[];

export function toModelsById(models: Model[]): ModelsById {
  const byId: ModelsById = {};
  for (const model of models) byId[model.type] = { ...byId[model.type], [model.id]: model };
  return byId;
}
