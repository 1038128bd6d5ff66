import type { FormFieldConfig } from '@/components/form/FormFieldConfig';
import type { Constraints } from '@/components/form/validation/types';

/** The rules of all fields in a tree by field name. A group's own rules don't count. */
export function parseValidations({ name, children, constraints }: FormFieldConfig): Constraints {
  if (children) return Object.assign({}, ...children.map(parseValidations));
  return constraints ? { [name]: constraints } : {};
}

/** One set of rules for each step. */
export const buildStepValidations = (steps: FormFieldConfig[]) => steps.map(parseValidations);
