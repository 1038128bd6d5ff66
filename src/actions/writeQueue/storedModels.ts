import omit from 'lodash/omit';
import { NoConnectionError } from '@/api/errors';
import { updateModelsById } from '@/store/models/modelActions';
import { isWrittenBy, selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { ClientResource, Model } from '@/store/models/types';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { type AnyDraft, generateClientResource } from './clientResource';

/** A model as it is stored, one that is marked for delete included. */
export const getStoredModel = (state: RootState, type: string, id: unknown) =>
  selectModelsByTypeById(state)[type]?.[String(id)] as (Model & Partial<ClientResource>) | undefined;

/** Whether a parent made on this device was deleted before its children could be stored. */
export const isDeletedUnsent = (state: RootState, { type, id }: Model) =>
  isClientId(id) && !getStoredModel(state, type, id);

export const removeStoredModel = (type: string, id: string) =>
  updateModelsById({}, { [type]: [{ key: 'id', value: id }] });

/** Whether the signed-in user may send a waiting write: nothing goes out under another's name. */
export const isOwnWrite = (state: RootState, model: Partial<ClientResource>) =>
  isWrittenBy(selectCurrentUserId(state), model);

/** Who makes a change: whoever has one of the same model waiting, or else the signed-in user. */
export const getAuthor = (state: RootState, { type, id }: { type: string; id: string }) =>
  getStoredModel(state, type, id)?.pendingUserId ?? selectCurrentUserId(state);

/** A write whose turn comes when another user has signed in waits for its author. */
export function requireUser(state: RootState, author: string | null) {
  if (selectCurrentUserId(state) !== author) throw new NoConnectionError();
}

interface WaitOptions {
  id?: string;
  markForDelete?: boolean;
  countedAt?: number;
}

/** A client resource that remembers who made the write. */
export function toWaiting(state: RootState, model: AnyDraft, options: WaitOptions = {}): ClientResource {
  const { id, markForDelete, countedAt } = options;
  return {
    ...generateClientResource(omit(model, 'meta') as AnyDraft, markForDelete, id),
    pendingUserId: (model.pendingUserId as string | undefined) ?? selectCurrentUserId(state),
    ...(countedAt && { countedAt }),
  };
}
