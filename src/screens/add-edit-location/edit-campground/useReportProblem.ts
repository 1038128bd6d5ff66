import { useState } from 'react';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { JSONApiError } from '@/api/errors';
import type { FormValues } from '@/components/form/types';
import { useNotSentText } from '@/screens/review/report/useNotSentText';
import { useSendFlag } from '@/screens/review/report/useSendFlag';
import { useAppStore } from '@/store/react';
import { selectPOSTRequests } from '@/store/requests/requestsSelectors';
import type { RequestError } from '@/store/requests/types';
import { getFlagReason } from './problems';

/** Reports what is wrong with a campground. Reports can't wait for a connection. */
export function useReportProblem(campgroundId = '') {
  const { getState } = useAppStore();
  const sendFlag = useSendFlag();
  const notSentText = useNotSentText();
  const [errors, setErrors] = useState<RequestError[]>([]);
  const [isRestSaved, setIsRestSaved] = useState(false);

  async function report({ flag, additionalComments }: FormValues) {
    setErrors([]);
    setIsRestSaved(false);
    if (!flag) return 'nothing';
    const reason = getFlagReason(flag as string, additionalComments as string);
    const subject = { subjectId: getCurrentId(campgroundId), subjectType: 'Campground' };
    const result = await sendFlag({ reason, ...subject });
    if (result.status === 'stored') return 'sent';
    setErrors(selectPOSTRequests(getState()).flags?.errors ?? [{}]);
    return result.status === 'failed' && result.error instanceof JSONApiError ? 'refused' : 'unsent';
  }

  const errorFormatter = (reason?: string) => {
    const text = notSentText(reason);
    return isRestSaved ? `${text.replace(/[^.!?]$/, '$&.')} Your other changes are saved.` : text;
  };
  return { report, setIsRestSaved, reportFailure: { errors, errorFormatter } };
}
