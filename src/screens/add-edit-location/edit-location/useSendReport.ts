import { useState } from 'react';
import { getWriteResult, postFlag } from '@/actions/write';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { isRequestError } from '@/api/errors';
import { useAppDispatch } from '@/store/react';
import { kebabCase } from '@/utils/words';
import type { LocationModel } from '../LocationRecord';

export interface Report {
  problem?: string;
  additionalComments?: string;
}

/** Sends what is wrong with a listing. Reports wait for no connection: only an answered one has arrived. */
export function useSendReport({ id, type }: LocationModel) {
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);

  async function sendReport({ problem, additionalComments }: Report): Promise<boolean> {
    if (!problem) return true;
    const reason = [problem, additionalComments].filter(Boolean).join(': ');
    const flag = {
      type: 'flags',
      reason,
      subjectId: getCurrentId(id),
      subjectType: kebabCase(type),
    } as const;
    setIsSending(true);
    const result = await dispatch(getWriteResult(postFlag(flag)));
    setIsSending(false);
    if (result.status === 'failed' && result.error && !isRequestError(result.error)) throw result.error;
    return result.status === 'stored';
  }

  return { sendReport, isSending };
}
