import type { WriteCommand, WriteResult } from '@/actions/write';
import { getWriteResult } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import { getShownErrors } from '@/components/form/FormRequestError';
import type { RequestError, RequestMethod } from '@/store/requests/types';
import type { AppThunk, RootState } from '@/store/types';

/** The server has it, or it waits in the offline queue. */
export const isWritten = ({ status }: WriteResult<unknown>) => status !== 'failed';

/** A refused request is an outcome; a fault of the code is not. */
export function throwFault(result: WriteResult<unknown>) {
  if (result.status === 'failed' && result.error && !isRequestError(result.error)) throw result.error;
}

/** Runs a write and tells what became of it. */
export const write =
  <T>(command: WriteCommand<T>): AppThunk<Promise<WriteResult<T>>> =>
  async (dispatch) => {
    const result = await dispatch(getWriteResult(command));
    throwFault(result);
    return result;
  };

/** What the server has said of a refused write, or one error without a text. */
export function getRefusal(state: RootState, method: RequestMethod, key: string): RequestError[] {
  const errors = getShownErrors(state.requests[method][key] ?? null, true);
  return errors.length > 0 ? errors : [{}];
}
