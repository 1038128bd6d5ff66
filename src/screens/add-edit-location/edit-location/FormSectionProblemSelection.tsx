import { useMemo } from 'react';
import { FormInput, FormRadioButtonGroup } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { Section } from '../details/Section';
import type { LocationMode } from '../locationTypeOptions';

const notOfItsType: Record<LocationMode, string> = {
  dump: 'This is not a dump station',
  water: 'This is not a water station',
  dispersed: 'This is not free dispersed camping',
  public: 'This is not a public campground',
  private: 'This is not a private campground',
  rv_park: 'This is not an RV park',
  overnight_parking: 'This is not overnight parking',
};

/** What can be wrong with a listing. The type's own line is its own value. */
function getProblems(locationType = '') {
  const ownProblem = Object.hasOwn(notOfItsType, locationType)
    ? notOfItsType[locationType as LocationMode]
    : 'This location is miscategorized';
  return [
    { label: 'None', value: '' },
    { label: 'This location is closed', value: 'Closed' },
    { label: 'This location is a duplicate', value: 'Duplicate' },
    { label: ownProblem, value: ownProblem },
    { label: 'Other', value: 'Other' },
  ];
}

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
