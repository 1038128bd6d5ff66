import { type ReactNode, useEffect, useMemo } from 'react';
import { FormContext } from './FormContext';
import type { FormProps } from './FormProps';
import { type FormScope, useStoreState } from './formStore';
import type { FormValues } from './types';

interface FormContextProviderProps extends Pick<FormProps, 'watchValues'> {
  scope: FormScope;
  initialValues: FormValues;
  children: ReactNode;
}

/** Publishes every change of the form to those who follow it as a whole. */
export function FormContextProvider({
  scope,
  initialValues,
  watchValues,
  children,
}: FormContextProviderProps) {
  const { store, actions } = scope;
  const { values, changeset, errors, hasChanged } = useStoreState(store, (state) => state);
  const { setValue, setValues } = actions;

  // biome-ignore lint/correctness/useExhaustiveDependencies: called again after each change of these
  useEffect(() => {
    // Fields may have written since this drawing.
    watchValues?.(setValue, store.getState().values, setValues);
  }, [watchValues, values, errors, store, setValue, setValues]);

  const context = useMemo(
    () => ({ ...actions, values, changeSet: changeset, errors, hasChanged, initialValues }),
    [actions, values, changeset, errors, hasChanged, initialValues],
  );
  return <FormContext value={context}>{children}</FormContext>;
}
