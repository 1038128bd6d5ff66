import { useRef, useState } from 'react';
import { getWriteResult, postFlag, type WriteResult } from '@/actions/write';
import { isRequestError, JSONApiError, NoConnectionError } from '@/api/errors';
import type { FormValues } from '@/components/form/types';
import { useAppDispatch } from '@/store/react';
import type { RequestError } from '@/store/requests/types';
import { getFlagReason } from './problems';

function getErrors(result: WriteResult): RequestError[] {
  const error = result.status === 'failed' ? result.error : undefined;
  if (error instanceof JSONApiError) return error.errors;
  // The box explains an error without a text by itself.
  return [error instanceof NoConnectionError ? { detail: 'You’re offline.' } : {}];
}

/** Reports what is wrong with a campground. Reports can't wait for a connection. */
export function useReportProblem(campgroundId: string) {
  const dispatch = useAppDispatch();
  const [errors, setErrors] = useState<RequestError[]>([]);
  const [isRestSaved, setIsRestSaved] = useState(false);
  const sentReason = useRef<string>(undefined);

  async function report({ flag, additionalComments }: FormValues) {
    setErrors([]);
    setIsRestSaved(false);
    if (!flag) return 'nothing';
    const reason = getFlagReason(flag as string, additionalComments as string);
    // The campground itself may have been refused after its report had arrived.
    if (reason === sentReason.current) return 'sent';
    const subject = { subjectId: campgroundId, subjectType: 'Campground' };
    const result = await dispatch(getWriteResult(postFlag({ type: 'flags', reason, ...subject })));
    if (result.status === 'stored') {
      sentReason.current = reason;
      return 'sent';
    }
    const error = result.status === 'failed' ? result.error : undefined;
    if (error && !isRequestError(error)) throw error;
    setErrors(getErrors(result));
    return error instanceof JSONApiError ? 'refused' : 'unsent';
  }

  const ending = isRestSaved ? ' Your other changes are saved.' : '';
  const errorFormatter = (reason?: string) => `Your report wasn’t sent. ${reason}${ending}`;
  return { report, setIsRestSaved, reportFailure: { errors, errorFormatter } };
}
