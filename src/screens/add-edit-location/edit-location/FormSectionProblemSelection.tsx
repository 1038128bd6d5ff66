import { useMemo } from 'react';
import { FormInput, FormRadioButtonGroup } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { Section } from '../details/Section';
import { getProblems } from './problems';

export function FormSectionProblemSelection({ locationType }: { locationType?: string }) {
  const options = useMemo(() => getProblems(locationType), [locationType]);
  return (
    <Section header="Problems with this listing?">
      <FormRadioButtonGroup.FlexStart id="problem" options={options} initialValue="" canError={false} />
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
