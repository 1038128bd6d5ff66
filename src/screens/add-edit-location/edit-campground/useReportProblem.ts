import { useRef, useState } from 'react';
import { getWriteResult, postFlag } from '@/actions/write';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { isRequestError, JSONApiError } from '@/api/errors';
import type { FormValues } from '@/components/form/types';
import { useNotSentText } from '@/screens/review/report/useNotSentText';
import { useAppStore } from '@/store/react';
import { selectPOSTRequests } from '@/store/requests/requestsSelectors';
import type { RequestError } from '@/store/requests/types';
import { getFlagReason } from './problems';

/** Reports what is wrong with a campground. Reports can't wait for a connection. */
export function useReportProblem(campgroundId = '') {
  const { dispatch, getState } = useAppStore();
  const notSentText = useNotSentText();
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
    const subject = { subjectId: getCurrentId(campgroundId), subjectType: 'Campground' };
    const result = await dispatch(getWriteResult(postFlag({ type: 'flags', reason, ...subject })));
    if (result.status === 'stored') {
      sentReason.current = reason;
      return 'sent';
    }
    const error = result.status === 'failed' ? result.error : undefined;
    if (error && !isRequestError(error)) throw error;
    setErrors(selectPOSTRequests(getState()).flags?.errors ?? [{}]);
    return error instanceof JSONApiError ? 'refused' : 'unsent';
  }

  const errorFormatter = (reason?: string) => {
    const text = notSentText(reason);
    return isRestSaved ? `${text.replace(/[^.!?]$/, '$&.')} Your other changes are saved.` : text;
  };
  return { report, setIsRestSaved, reportFailure: { errors, errorFormatter } };
}
