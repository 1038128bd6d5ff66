import type { RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { HeaderOptions } from '@/navigation/headers/types';
import type { FormErrors } from './validation/types';

/** The values of a form by field id; a dotted id ("vehicle.mpg") reaches into nested records. */
export type FormValues = Record<string, unknown>;

export interface Measurable {
  measureLayout(
    relativeTo: never,
    onSuccess: (x: number, y: number, width: number, height: number) => void,
    onFail?: () => void,
  ): void;
}

export interface PickerHandle {
  /** Opens the picker; absent where there is none, as for checkboxes. */
  navigate?(): void;
  /** The view to scroll to. */
  element?: RefObject<unknown> | Measurable | null;
}

/** What a field registers with its form: a text input, or the handle of a picker. */
export type FieldHandle = (Partial<Measurable> & { focus(): void }) | PickerHandle;

export interface FormState {
  values: FormValues;
  /** The identity keys and every field written since the form appeared. */
  changeset: FormValues;
  errors: FormErrors;
  /** Set by the first submit that found errors. */
  isDirty: boolean;
  hasChanged: boolean;
  headerOptions: HeaderOptions;
}

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
export type LayoutHandler = (event: LayoutChangeEvent) => void;

/** How fields and screens act on their form; these stay the same while the values change. */
export interface FormActions {
  setValue(id: string, value: unknown): void;
  setValues(values: FormValues): void;
  /** Checks the listed fields, or all, and shows what failed. */
  validate(ids?: string[]): FormErrors | undefined;
  /** Submits; only the flag `true` skips the checks. */
  onSubmit(skipValidation?: unknown): void;
  register(id: string, handle: FieldHandle | null): void;
  /** Moves on to a field: focuses it or opens its picker. */
  next(id: string): void;
  setHeaderOptions(options: HeaderOptions): void;
  onScroll?: ScrollHandler;
  onTitleLayout?: LayoutHandler;
  onSubHeaderLayout?: LayoutHandler;
}

export interface FormContextValue extends FormActions {
  values: FormValues;
  changeSet: FormValues;
  errors: FormErrors;
  hasChanged: boolean;
  initialValues: FormValues;
}
