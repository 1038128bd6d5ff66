import type { Answer } from '@/api/requests';
import type { Draft } from '@/store/models/drafts';
import type { WaitingType } from '@/store/models/modelTypes';
import type { ClientResource } from '@/store/models/types';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { createWaitable } from './createWaitable';
import { deleteSentModel } from './deleteSentModel';
import type { ModelKey } from './modelDelete';
import { removeUnsentModel } from './removeUnsentModel';
import { getCurrentId } from './serverIds';
import { getStoredModel } from './storedModels';
import { type WriteCommand, type WriteResult, writeCommand } from './writeCommand';

/** Deletes what only waits. If the server may have it all the same, it is told too. */
const deleteWaiting =
  (model: ClientResource): AppThunk<WriteResult<Answer>> =>
  (dispatch, getState) => {
    dispatch(removeUnsentModel(model));
    const hidden = getStoredModel(getState(), model.type, model.id);
    if (!hidden) return { status: 'stored' };
    dispatch(createWaitable(hidden as Draft<WaitingType>)).catch(() => undefined);
    return { status: 'waiting' };
  };

/** Deletes a model of a type that may wait. */
export const deleteClientModel = (model: ModelKey): WriteCommand<Answer> =>
  writeCommand(async (dispatch, getState): Promise<WriteResult<Answer>> => {
    const id = getCurrentId(model.id);
    if (!isClientId(id)) return dispatch(deleteSentModel({ ...model, id }));
    const waiting = getStoredModel(getState(), model.type, id) as ClientResource | undefined;
    return waiting ? dispatch(deleteWaiting(waiting)) : { status: 'stored' };
  });
