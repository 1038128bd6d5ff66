import { useCallback } from 'react';
import { selectDisplayedModels } from '@/store/models/modelsSelectors';
import { useAppSelector } from '@/store/react';

/** Names a model and the attribute to show of it. */
export interface DisplayReference {
  id?: string | number | null;
  modelType: string;
  displayAccessor: string;
}

/** For summaries: turns what a getter finds in a form's values, a text or a reference to a model, into a text. */
export function useGetModelDisplayValue() {
  const models = useAppSelector(selectDisplayedModels) as Record<
    string,
    Record<string, Record<string, unknown>> | undefined
  >;
  return useCallback(
    <Values>(getter: (values: Values) => unknown, values: Values): unknown => {
      const found = getter(values);
      if (typeof found !== 'object' || found === null) return found;
      const { id, modelType, displayAccessor } = found as DisplayReference;
      return id ? models[modelType]?.[id]?.[displayAccessor] : undefined;
    },
    [models],
  );
}
