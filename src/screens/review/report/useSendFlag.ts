import { useRef } from 'react';
import { type Draft, getWriteResult, postFlag } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import { useAppDispatch } from '@/store/react';
import { generateClientId } from '@/utils/clientIds';

type Flag = Pick<Draft<'flags'>, 'subjectId' | 'subjectType'> & { reason: string };

/** Sends a report once, however often it is tried: only the answer to an earlier try may have been lost. */
export function useSendFlag() {
  const dispatch = useAppDispatch();
  const clientIds = useRef<Record<string, string>>({});
  return async (flag: Flag) => {
    clientIds.current[flag.reason] ??= generateClientId();
    const clientId = clientIds.current[flag.reason];
    const result = await dispatch(getWriteResult(postFlag({ ...flag, type: 'flags', clientId })));
    if (result.status === 'failed' && result.error && !isRequestError(result.error)) throw result.error;
    return result;
  };
}
