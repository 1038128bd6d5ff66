import { createContext, useSyncExternalStore } from 'react';
import type { FieldTypes } from './FieldTypes';
import { type FormAction, quarvelFormReducer } from './quarvelFormReducer';
import type { FormActions, FormState } from './types';

export interface FormStore {
  getState(): FormState;
  dispatch(action: FormAction): void;
  subscribe(listener: () => void): () => void;
}

/** Lets a field follow its own value, so that typing draws one field and not the form. */
export function createFormStore(initialState: FormState): FormStore {
  let state = initialState;
  const listeners = new Set<() => void>();
  return {
    getState: () => state,
    dispatch(action) {
      state = quarvelFormReducer(state, action);
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const useStoreState = <Selected>(store: FormStore, select: (state: FormState) => Selected): Selected =>
  useSyncExternalStore(store.subscribe, () => select(store.getState()));

export interface FormScope {
  store: FormStore;
  actions: FormActions;
  fieldTypes?: FieldTypes;
}

export const FormScopeContext = createContext<FormScope | null>(null);
