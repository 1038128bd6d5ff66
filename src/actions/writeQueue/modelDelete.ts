import { NoConnectionError, ResourceNotFoundError, WrongAuthenticationError } from '@/api/errors';
import { getTypeFromPath } from '@/api/paths';
import { type Answer, remove } from '@/api/requests';
import { getStoredModel, removeStoredModel } from './storedModels';
import { type WriteCommand, type WriteResult, writeCommand } from './writeCommand';

/** DELETEs a model. One that the server refuses to know leaves the store too. */
export const modelDelete = (path: string): WriteCommand<Answer> =>
  writeCommand(async (dispatch, getState): Promise<WriteResult<Answer>> => {
    const type = getTypeFromPath(path);
    const id = path.split('/')[1];
    try {
      const answer = await dispatch(remove(path));
      return answer ? { status: 'stored', model: answer } : { status: 'failed' };
    } catch (error) {
      if (!(error instanceof ResourceNotFoundError || error instanceof WrongAuthenticationError)) throw error;
      if (getStoredModel(getState(), type, id)) dispatch(removeStoredModel(type, id));
      // Gone already is as good as deleted.
      return error instanceof ResourceNotFoundError ? { status: 'stored' } : { status: 'failed', error };
    }
  });

/** For models that are only deleted with a connection. */
export const deleteModel = (path: string): WriteCommand<Answer> =>
  writeCommand(async (dispatch): Promise<WriteResult<Answer>> => {
    try {
      return await dispatch(modelDelete(path).run);
    } catch (error) {
      if (error instanceof NoConnectionError) return { status: 'failed', error };
      throw error;
    }
  });
