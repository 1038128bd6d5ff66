import { createContext, useContext } from 'react';
import type { FormValues } from '@/components/form/types';
import { useFormState } from '@/components/form/useForm';

interface Submission {
  /** The copy that is kept on the phone until there is a connection, and the values that it was saved with. */
  waiting?: { id?: string; values?: FormValues };
  /** What is saved next is another campground. */
  startOver(): void;
}

export const SubmissionContext = createContext<Submission>({ startOver() {} });

export const useSubmission = () => useContext(SubmissionContext);

/** Whether all that was entered is kept on the phone. */
export function useIsKept(): boolean {
  const { waiting } = useSubmission();
  return useFormState(({ values }) => values === waiting?.values) ?? false;
}
