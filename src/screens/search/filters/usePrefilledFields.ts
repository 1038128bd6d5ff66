import { useCallback, useEffect, useRef } from 'react';
import type { FormProps } from '@/components/form/FormProps';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { getPrefilledValues } from './filterChanges';

/** The fields of the form write their own first values before. */
const DELAY_MS = 100;

/** Fills the form with the values that the route was opened with, once. */
export function usePrefilledFields(
  prefilledFields: SearchFilters | undefined,
  applied: SearchFilters | undefined,
): NonNullable<FormProps['watchValues']> {
  const navigation = useSafeNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (_setValue, _values, setValues) => {
      clearTimeout(timer.current);
      if (!prefilledFields) return;
      timer.current = setTimeout(() => {
        setValues(getPrefilledValues(prefilledFields, applied));
        navigation.setParams({ prefilledFields: undefined });
      }, DELAY_MS);
    },
    [prefilledFields, applied, navigation],
  );
}
