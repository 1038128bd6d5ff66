import { NoConnectionError, ResourceNotFoundError, WrongAuthenticationError } from '@/api/errors';
import { getModelPath } from '@/api/paths';
import { type Answer, remove } from '@/api/requests';
import { getStoredModel, removeStoredModel } from './storedModels';
import { noteWrite } from './writeClock';
import { type WriteCommand, type WriteResult, writeCommand } from './writeCommand';

/** What names a model. Photos and videos are deleted under paths of their own. */
export type ModelKey = { type: string; id: string; mediaType?: unknown };

/** DELETEs a model. One that the server refuses to know leaves the store too. */
export const modelDelete = (model: ModelKey): WriteCommand<Answer> =>
  writeCommand(async (dispatch, getState): Promise<WriteResult<Answer>> => {
    const { type, id } = model;
    try {
      const answer = await dispatch(remove(getModelPath(model)));
      if (!answer) return { status: 'failed' };
      noteWrite(model);
      return { status: 'stored', model: answer };
    } catch (error) {
      if (!(error instanceof ResourceNotFoundError || error instanceof WrongAuthenticationError)) throw error;
      if (getStoredModel(getState(), type, id)) dispatch(removeStoredModel(type, id));
      // Gone already is as good as deleted.
      return error instanceof ResourceNotFoundError ? { status: 'stored' } : { status: 'failed', error };
    }
  });

/** For models that are only deleted with a connection. */
export const deleteModel = (model: ModelKey): WriteCommand<Answer> =>
  writeCommand(async (dispatch): Promise<WriteResult<Answer>> => {
    try {
      return await dispatch(modelDelete(model).run);
    } catch (error) {
      if (error instanceof NoConnectionError) return { status: 'failed', error };
      throw error;
    }
  });
