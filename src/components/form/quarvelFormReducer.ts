/*
 * Computes the next state of a form from an action, without changing the old one. Both value
 * actions go through one helper, which writes the value into the values and the changeset alike
 * and stores the field's error in the same step. The other actions replace the errors or the dirty
 * flag, or merge header options over those already set.
 */
import type { HeaderOptions } from '@/navigation/headers/types';
import { setPath } from './paths';
import type { FormState, FormValues } from './types';
import type { FormErrors } from './validation/types';

export interface FieldChange {
  id: string;
  value: unknown;
  /**
   * Left out, it clears the field's error: the id then holds undefined.
   */
  error?: string[];
}

export type FormAction =
  | { type: 'SET_FORM_VALUE'; payload: FieldChange }
  | { type: 'SET_FORM_VALUES'; payload: FieldChange[] }
  | { type: 'SET_FORM_ERRORS'; payload: FormErrors }
  | { type: 'SET_FORM_IS_DIRTY'; payload: boolean }
  | { type: 'SET_FORM_HEADER_OPTIONS'; payload: HeaderOptions };

const withValue = (state: FormState, { id, value, error }: FieldChange): FormState => ({
  ...state,
  values: setPath(state.values, id, value),
  changeset: setPath(state.changeset, id, value),
  // Flat under the whole id, as the checks report them.
  errors: state.errors[id] === error ? state.errors : { ...state.errors, [id]: error },
  hasChanged: true,
});

export function quarvelFormReducer(state: FormState, action: FormAction): FormState {
  switch (action.type) {
    case 'SET_FORM_VALUE':
      return withValue(state, action.payload);
    case 'SET_FORM_VALUES':
      // Each change builds on the state left by the one before, so for a repeated id the last
      // wins; an empty list returns the same state object.
      return action.payload.reduce(withValue, state);
    case 'SET_FORM_ERRORS':
      return { ...state, errors: action.payload };
    case 'SET_FORM_IS_DIRTY':
      return { ...state, isDirty: action.payload };
    case 'SET_FORM_HEADER_OPTIONS':
      return { ...state, headerOptions: { ...state.headerOptions, ...action.payload } };
    default:
      return state;
  }
}

/** The identity keys are present even when the initial values lack them. */
export const buildInitialChangeset = (initialValues: FormValues, keys: string[]): FormValues =>
  Object.fromEntries(keys.map((key) => [key, initialValues[key]]));
