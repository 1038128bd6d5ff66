import { useMemo } from 'react';
import { Rating, View } from '@/components';
import type { FormFieldConfig } from '@/components/form';
import type { RadioOption } from '@/components/form/fields/FormRadioButton';
import { FormRadioButtonGroup } from '@/components/form/fields/FormRadioButtonGroup';

const withStars = (option: RadioOption): RadioOption => {
  const rating = Number(option.value);
  return rating > 0 ? { ...option, label: <Rating rating={rating} size="mediumLarge" /> } : option;
};

/** The least rating, chosen by its stars. */
export function RatingSelect({ field }: { field: Pick<FormFieldConfig, 'options'> }) {
  const options = useMemo(() => (field.options as RadioOption[] | undefined)?.map(withStars), [field]);
  return (
    <View.Column marginBottom="base">
      <FormRadioButtonGroup.SpaceBetween id="rating" options={options} paddingVertical="base" />
    </View.Column>
  );
}
