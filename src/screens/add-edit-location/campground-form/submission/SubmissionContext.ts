import { createContext, useContext } from 'react';
import type { FormValues } from '@/components/form/types';
import { useFormState } from '@/components/form/useForm';

/** A campground of this form that is kept on the phone or has arrived, though the form is still open. */
export interface Saved {
  id: string;
  values: FormValues;
  /** False once a change of it was refused. */
  isWhole: boolean;
}

interface Submission {
  /** The name of the campground through all its saves. */
  clientId?: string;
  saved?: Saved;
  /** What is entered next is another campground. */
  startOver(): void;
}

export const SubmissionContext = createContext<Submission>({ startOver() {} });

export const useSubmission = () => useContext(SubmissionContext);

/** Whether all that was entered is kept on the phone, or has been sent. */
export function useIsKept(): boolean {
  const { saved } = useSubmission();
  return useFormState(({ values }) => saved?.isWhole && values === saved.values) ?? false;
}
