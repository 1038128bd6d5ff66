import type { FormFieldConfig } from '@/components/form';
import type { FormValues } from '@/components/form/types';
import type { Constraints } from '@/components/form/validation/types';
import type { RootState } from '@/store/types';

export interface SummaryRow {
  label: string;
  /** What the row shows of the form's values: a text, or a reference to a model. */
  accessor(values: FormValues): unknown;
  numberOfLines?: number;
}

/** The fields of a section. The root's label is the title of its sheet. */
export interface SectionForm extends FormFieldConfig {
  type: 'group';
  label: string;
  children: FormFieldConfig[];
  constraints?: Constraints;
  showErrorsAsPrompt?: boolean;
  toggleSelector?(state: RootState): boolean | undefined;
  countSelector?(state: RootState): number | undefined;
}

/** A section of the form that adds a campground: its summary on the screen, and the fields that edit it. */
export interface SectionConfig {
  id: string;
  summary?: { title: string; placeholder: string; content: SummaryRow[] };
  formConfig: SectionForm;
}
