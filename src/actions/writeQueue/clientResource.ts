import omit from 'lodash/omit';
import type { ClientResource } from '@/store/models/types';
import { generateClientId, isClientId } from '@/utils/clientIds';

/** A model as a caller may hand it in: without an id until it is stored. */
export type AnyDraft = { id?: string; type: string; [attribute: string]: unknown };

/** A copy of the model that waits in the offline write queue. */
export function generateClientResource(model: AnyDraft, markForDelete = false, id?: string): ClientResource {
  const resourceId = id ?? model.id ?? (model.clientId as string | undefined) ?? generateClientId();
  return {
    ...model,
    id: resourceId,
    ...(isClientId(resourceId) && { clientId: resourceId }),
    pendingSave: true,
    lastEdited: new Date(),
    ...(markForDelete && { markedForDelete: true }),
  };
}

const bookkeepingFields = [
  'pendingSave',
  'clientId',
  'lastEdited',
  'changeset',
  'markedForDelete',
  'pendingUserId',
  'countedAt',
  'editedSinceSent',
  'lastFetchedAt',
  'meta',
];

/** What a model says about the resource itself, without what this device noted beside it. */
export const withoutBookkeeping = <T extends object>(model: T) => omit(model, bookkeepingFields) as T;
