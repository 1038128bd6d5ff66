import type { ReactNode, RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { FieldTypes } from './FieldTypes';
import type { FormHeaderType } from './header/FormHeaderTypes';
import type { FormActions, FormValues } from './types';
import type { Constraints, FormErrors } from './validation/types';

export interface FormProps {
  children?: ReactNode;
  /** Taken once, when the form is first shown. */
  initialValues?: FormValues;
  /** Keys that an edit always submits. */
  initialChangesetValues?: string[];
  validations?: Constraints;
  /** Receives only what was edited when the values have an id, else all values. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows the values of its own fields
  onSubmit?(values: any): unknown;
  /** Told before each write. */
  onValuesChange?(changed: FormValues, changeset: FormValues): void;
  /** Called after each change; may write, but only what really differs. */
  watchValues?(
    setValue: FormActions['setValue'],
    // biome-ignore lint/suspicious/noExplicitAny: as for onSubmit
    values: any,
    setValues: FormActions['setValues'],
  ): void;
  watchValidationErrorsOnSubmit?(errors: FormErrors): void;
  /** What this form's fields may be beside the types that every form knows. */
  fieldTypes?: FieldTypes;
  showErrorsAsPrompt?: boolean;
  headerType?: FormHeaderType;
  onExit?(): void;
  /** Counts as changed for the header before anything was written. */
  overrideHasChanged?: boolean;
  disableHeader?: boolean;
  /** With `containerViewRef`, the view inside it: lets the form scroll to the first failing field. */
  scrollViewRef?: RefObject<ScrollView | null>;
  containerViewRef?: RefObject<View | null>;
}
