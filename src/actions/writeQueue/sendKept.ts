import { NoConnectionError } from '@/api/errors';
import type { AppThunk } from '@/store/types';
import { getStoredModel, requireUser } from './storedModels';
import type { WriteCommand, WriteResult } from './writeCommand';

/** Sends a change that is kept with its model. It goes on waiting unless the server has taken or refused it. */
export const sendKept =
  <T>(
    { type, id }: { type: string; id: string },
    author: string | null,
    command: WriteCommand<T>,
  ): AppThunk<Promise<WriteResult<T>>> =>
  async (dispatch, getState) => {
    const isKept = () => Boolean(getStoredModel(getState(), type, id));
    try {
      requireUser(getState(), author);
      const result = await dispatch(command.run);
      const hasFailed = result.status === 'failed' && !result.error;
      return hasFailed && isKept() ? { status: 'waiting', hasFailed } : result;
    } catch (error) {
      if (error instanceof NoConnectionError && isKept()) return { status: 'waiting' };
      throw error;
    }
  };
