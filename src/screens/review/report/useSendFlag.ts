import { useRef } from 'react';
import { type Draft, getWriteResult, postFlag, type WriteResult } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import { useAppDispatch } from '@/store/react';
import { generateClientId } from '@/utils/clientIds';

type Flag = Pick<Draft<'flags'>, 'subjectId' | 'subjectType'> & { reason: string };

/** Sends a report once, however often it is tried. The answer to an earlier try may have been lost. */
export function useSendFlag() {
  const dispatch = useAppDispatch();
  const reports = useRef<Record<string, { clientId: string; arrived?: WriteResult<unknown> }>>({});
  return async (flag: Flag): Promise<WriteResult<unknown>> => {
    reports.current[flag.reason] ??= { clientId: generateClientId() };
    const report = reports.current[flag.reason];
    if (report.arrived) return report.arrived;
    const { clientId } = report;
    const result = await dispatch(getWriteResult(postFlag({ ...flag, type: 'flags', clientId })));
    if (result.status === 'stored') report.arrived = result;
    if (result.status === 'failed' && result.error && !isRequestError(result.error)) throw result.error;
    return result;
  };
}
