import type { FieldTypes } from '@/components/form/FieldTypes';
import { FormQuestions } from './FormQuestions';

/** For forms that ask what a place has to offer. */
export const questionsField: FieldTypes = {
  questions: ({ label, options, countField }) => (
    <FormQuestions label={label} options={options} countField={countField} />
  ),
};
