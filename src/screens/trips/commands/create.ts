import { getWriteResult, type WriteCommand } from '@/actions/write';
import { NoConnectionError, QuarvelError } from '@/api/errors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { TRIP_SAVE_ERROR } from '../constants';
import type { AddUndo } from './undo';

interface Creation<T> {
  post: WriteCommand<T>;
  remove: (id: string) => AppThunk<Promise<unknown>>;
  /** Without it the model goes when its parent does. */
  addUndo?: AddUndo;
}

/** Creates a model on the server, or throws. */
export const create =
  <T extends { id: string }>({ post, remove, addUndo }: Creation<T>): AppThunk<Promise<T>> =>
  async (dispatch, getState) => {
    const isSent = !selectIsOffline(getState());
    const result = await dispatch(getWriteResult(post));
    if (result.status === 'stored' && result.model) {
      addUndo?.(remove(result.model.id));
      return result.model;
    }
    const error = result.status === 'failed' ? result.error : undefined;
    if (error && !(error instanceof NoConnectionError)) throw error;
    // Only the answer may have been lost. The same request again tells the id of what it has created.
    if (error && isSent)
      addUndo?.(async () => {
        const model = await dispatch(post);
        if (model) await dispatch(remove(model.id));
      });
    throw new QuarvelError(TRIP_SAVE_ERROR);
  };
