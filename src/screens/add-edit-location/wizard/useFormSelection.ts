import { useCallback, useMemo, useState } from 'react';
import type { FormValues } from '@/components/form/types';

interface Selection<Option> {
  options: Option[];
  filterFn?(option: Option): boolean;
}

/** Follows a form of one field: which of the options is chosen in it. */
export function useFormSelection<Option extends { value: unknown }>({
  options: allOptions,
  filterFn,
}: Selection<Option>) {
  const [value, setValue] = useState<unknown>();
  const options = useMemo(
    () => (filterFn ? allOptions.filter(filterFn) : allOptions),
    [allOptions, filterFn],
  );
  const watchValues = useCallback((_setValue: unknown, values: FormValues) => {
    setValue(Object.values(values)[0]);
  }, []);
  const selectedOption = options.find((option) => option.value === value);
  return { isValid: Boolean(selectedOption), selectedOption, options, watchValues };
}
