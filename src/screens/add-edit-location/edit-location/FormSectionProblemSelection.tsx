import { useMemo } from 'react';
import { FormInput, FormRadioButtonGroup } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { Section } from '../details/Section';
import { getProblems } from './problems';

interface Props {
  locationType?: string;
  /** Leaves out "None". */
  isRequired?: boolean;
}

export function FormSectionProblemSelection({ locationType, isRequired }: Props) {
  const options = useMemo(
    () => getProblems(locationType).filter(({ value }) => value || !isRequired),
    [locationType, isRequired],
  );
  return (
    <Section header="Problems with this listing?">
      <FormRadioButtonGroup.FlexStart
        id="problem"
        options={options}
        initialValue={isRequired ? undefined : ''}
        canError={false}
      />
      {useFormValue('problem') === 'Other' && (
        <FormInput
          id="additionalComments"
          placeholder="What should we know?"
          multiline
          autoCapitalize="sentences"
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
        />
      )}
    </Section>
  );
}
