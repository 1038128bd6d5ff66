import { useCallback, useContext } from 'react';
import { useBottomSheet } from '@/components/bottomSheet';
import { FormContext } from './FormContext';
import type { FormValues } from './types';

/** The values for a sheet to start from, and how to write its result into this form and close it. */
export function useBottomSheetForm() {
  const { values, setValues } = useContext(FormContext);
  const { dismiss } = useBottomSheet();
  const apply = useCallback(
    (record: FormValues) => {
      setValues?.(record);
      dismiss();
    },
    [setValues, dismiss],
  );
  return [values, apply] as const;
}
