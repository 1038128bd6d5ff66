import { useEffect, useRef } from 'react';
import { FormRadioButtonGroup } from '@/components/form';
import { useFormActions, useFormValue } from '@/components/form/useForm';
import { locationTypeOptions } from '../../locationTypeOptions';
import { Section } from '../Section';

const campgroundTypes = locationTypeOptions.filter(({ type }) => type === 'campgrounds');
const options = campgroundTypes.map(({ label, description, image, detailedCategory }) => ({
  label,
  description,
  imageUri: image,
  value: detailedCategory,
}));

/** The broader category follows the one that the user chooses. */
function useCategory() {
  const detailedCategory = useFormValue('detailedCategory');
  const { setValue } = useFormActions();
  const shown = useRef(detailedCategory);
  useEffect(() => {
    if (shown.current === detailedCategory) return;
    shown.current = detailedCategory;
    setValue?.('category', campgroundTypes.find(({ value }) => value === detailedCategory)?.category);
  }, [detailedCategory, setValue]);
}

export function FormSectionDetailedCategory() {
  useCategory();
  return (
    <Section header="Type of Location">
      <FormRadioButtonGroup.FlexStart id="detailedCategory" options={options} boxed boldSelectedLabel />
    </Section>
  );
}
