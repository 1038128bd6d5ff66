import { useEffect, useRef } from 'react';
import type { FormValues } from '@/components/form/types';
import { useFormActions, useFormState } from '@/components/form/useForm';

/** Holds fields of the form at these values for as long as it is there. They go out with the next save. */
export function FixedValues({ values }: { values: FormValues }) {
  const { setValues } = useFormActions();
  const differ = useFormState((form) => Object.keys(values).some((id) => form.values[id] !== values[id]));
  const isWritten = useRef(false);
  useEffect(() => {
    if (isWritten.current && !differ) return;
    isWritten.current = true;
    setValues?.(values);
  }, [differ, setValues, values]);
  return null;
}
