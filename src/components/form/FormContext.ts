import { createContext } from 'react';
import type { FormContextValue } from './types';

/**
 * The nearest form with its current values. Whoever reads it is drawn again on every change of the
 * form; a field binds to its own value by `useForm(id)` instead.
 */
export const FormContext = createContext<Partial<FormContextValue>>({});
