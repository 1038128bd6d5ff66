import { useState } from 'react';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { useSendFlag } from '@/screens/review/report/useSendFlag';
import { kebabCase } from '@/utils/words';
import type { LocationModel } from '../LocationRecord';

export interface Report {
  problem?: string;
  additionalComments?: string;
}

/** Sends what is wrong with a listing. Reports wait for no connection: only an answered one has arrived. */
export function useSendReport({ id, type }: LocationModel) {
  const sendFlag = useSendFlag();
  const [isSending, setIsSending] = useState(false);

  async function sendReport({ problem, additionalComments }: Report): Promise<boolean> {
    if (!problem) return true;
    const reason = [problem, additionalComments].filter(Boolean).join(': ');
    setIsSending(true);
    const flag = { reason, subjectId: getCurrentId(id), subjectType: kebabCase(type) };
    const { status } = await sendFlag(flag).finally(() => setIsSending(false));
    return status === 'stored';
  }

  return { sendReport, isSending };
}
