import { FormInput, FormRadioButtonGroup } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { problems } from './problems';

export function ProblemFields() {
  const isOther = useFormValue('flag') === 'other';
  return (
    <>
      <FormRadioButtonGroup.FlexStart id="flag" options={problems} canClear />
      {isOther && (
        <FormInput
          id="additionalComments"
          placeholder="What should we know about this campground?"
          multiline
        />
      )}
    </>
  );
}
