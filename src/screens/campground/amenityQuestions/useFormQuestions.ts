/*
 * Gives a form's errors, values and setter, with empty or idle fallbacks where one is undefined.
 */
import { useFormActions, useFormState } from '@/components/form/useForm';

export function useFormQuestions() {
  const errors = useFormState((state) => state.errors) ?? {};
  const values = useFormState((state) => state.values) ?? {};
  const { setValues = () => undefined } = useFormActions();
  return { errors, values, setValues };
}
