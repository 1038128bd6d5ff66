import { createContext, type ReactNode } from 'react';
import type { FormFieldConfig } from './FormFieldConfig';

export type FieldOverride = (field: FormFieldConfig, error: string[] | undefined) => ReactNode;

/** Lets a screen draw chosen fields itself: an element given here replaces the field's own widget. */
export const FormFieldContext = createContext<FieldOverride>(() => undefined);
