/*
 * Asks a question with two radio buttons whose values are the texts 'Yes' and 'No', not booleans.
 */
import { FormRadioButtonGroup } from '@/components/form';

const answers = ['Yes', 'No'].map((answer) => ({ label: answer, value: answer }));

export const YesNo = (props: { id: string; initialValue?: string }) => (
  <FormRadioButtonGroup.FlexStart {...props} options={answers} isRow canError={false} />
);
