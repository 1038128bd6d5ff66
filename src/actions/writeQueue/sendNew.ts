import { NoConnectionError } from '@/api/errors';
import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import type { AppThunk } from '@/store/types';
import { generateClientId } from '@/utils/clientIds';
import type { AnyDraft } from './clientResource';
import { canSend, createOnServer, type Prepare } from './createOnServer';
import { withCurrentIds } from './serverIds';
import { type Creation, nothingNew, storeNew, undoCreation } from './storeCreated';
import { storeWaiting } from './storeWaiting';
import { getMoment, hasLostParent } from './writeClock';

/**
 * The client ids of new models whose requests failed. The server may have them all the same, so an equal draft
 * goes out under the same id.
 */
const failedIds = new Map<string, string>();

/** Sends a model that nobody knows yet. Without a connection it begins to wait. */
export const sendNew =
  (draft: AnyDraft, prepare?: Prepare): AppThunk<Promise<Creation>> =>
  async (dispatch, getState) => {
    const prepared = prepare ? await dispatch(prepare(draft)) : draft;
    if (!prepared) return nothingNew({ status: 'failed' });
    // Two photos may differ in nothing but their files, so the key is made from the whole draft.
    const key = JSON.stringify(draft);
    const clientId = String(draft.clientId ?? failedIds.get(key) ?? generateClientId());
    const model = { ...withCurrentIds(prepared), clientId };
    const isSent = canSend(getState(), model);
    const startedAt = getMoment();
    failedIds.set(key, clientId);
    try {
      const answer = await dispatch(createOnServer(model, key));
      if (answer.status !== 'created') return nothingNew(answer);
      failedIds.delete(key);
      return dispatch(answer.isOrphan ? undoCreation({ ...model, id: clientId }, answer) : storeNew(answer));
    } catch (error) {
      failedIds.delete(key);
      const isOrphan = hasLostParent(model, selectModelsByTypeById(getState()), startedAt);
      if (isOrphan || !(error instanceof NoConnectionError)) throw error;
      const parent = dispatch(storeWaiting({ ...model, ...(isSent && { editedSinceSent: [] }) }));
      return { result: { status: 'waiting', id: parent.id }, parent, children: [] };
    }
  };
