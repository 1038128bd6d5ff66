import { useCallback, useContext, useMemo, useRef, useSyncExternalStore } from 'react';
import { FormScopeContext } from './formStore';
import { getPath } from './paths';
import type { FieldHandle, FormActions, FormState, FormValues, Measurable } from './types';

const subscribeToNothing = () => () => undefined;

/** One thing of the nearest form's state; draws again only when that thing changes. */
export function useFormState<Selected>(select: (state: FormState) => Selected): Selected | undefined {
  const store = useContext(FormScopeContext)?.store;
  return useSyncExternalStore(store?.subscribe ?? subscribeToNothing, () =>
    store ? select(store.getState()) : undefined,
  );
}

/** How to act on the nearest form; never draws again because of a value. */
export const useFormActions = (): Partial<FormActions> => useContext(FormScopeContext)?.actions ?? noActions;
const noActions: Partial<FormActions> = {};

/** The value of another field than the widget's own. */
export const useFormValue = (id: string | undefined): unknown =>
  useFormState((state) => (id === undefined ? undefined : getPath(state.values, id)));

export interface FormBinding<Value = unknown> {
  /** All values. A component that reads them is drawn again whenever any of them changes. */
  readonly values: FormValues | undefined;
  /** All values at the moment of the call, for handlers. */
  getValues(): FormValues | undefined;
  value: Value | undefined;
  error: string[] | undefined;
  setValue(value: Value | undefined | null): void;
  register(handle: FieldHandle | null): void;
  /** As a ref: the view to scroll to when the field fails, for fields without an input of their own. */
  registerView(view: unknown): void;
  next: FormActions['next'] | undefined;
  onSubmit: FormActions['onSubmit'] | undefined;
}

/** Binds a field to its value in the nearest form. */
export function useForm<Value = unknown>(id: string): FormBinding<Value> {
  const scope = useContext(FormScopeContext);
  const readsAllValues = useRef(false);
  const value = useFormValue(id) as Value | undefined;
  const error = useFormState((state) => getPath(state.errors, id)) as string[] | undefined;
  useFormState((state) => (readsAllValues.current ? state.values : undefined));

  const getValues = useCallback(() => scope?.store.getState().values, [scope]);
  const setValue = useCallback(
    (next: Value | undefined | null) =>
      scope?.actions.setValue(id, id === 'email' && typeof next === 'string' ? next.trim() : next),
    [scope, id],
  );
  const register = useCallback(
    (handle: FieldHandle | null) => scope?.actions.register(id, handle),
    [scope, id],
  );
  const registerView = useCallback(
    (view: unknown) => register(view ? { element: view as Measurable } : null),
    [register],
  );

  return useMemo(
    () => ({
      get values() {
        readsAllValues.current = true;
        return scope?.store.getState().values;
      },
      getValues,
      value,
      error,
      setValue,
      register,
      registerView,
      next: scope?.actions.next,
      onSubmit: scope?.actions.onSubmit,
    }),
    [scope, value, error, getValues, setValue, register, registerView],
  );
}
