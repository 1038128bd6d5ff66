import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useMountEffect } from '@/components/hooks';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { useForm } from '../useForm';
import { FieldError } from './FieldError';
import { FormRadioButton, type FormRadioButtonProps, type RadioOption } from './FormRadioButton';
import { type RadioOptions, resolveRadioOptions } from './radioOptions';
import { useGetModelsForForm } from './useGetModelsForForm';

export interface FormRadioButtonGroupProps extends Omit<FormRadioButtonProps, 'option'> {
  label?: string;
  options?: RadioOptions;
  /** Shown before the others. */
  addedOptions?: RadioOption[];
  /** Written at first when the form has no value yet. */
  initialValue?: unknown;
  canError?: boolean;
}

function Group({
  label,
  options,
  addedOptions,
  initialValue,
  canError = true,
  ...optionProps
}: FormRadioButtonGroupProps) {
  const { value, setValue, error, registerView } = useForm(optionProps.id);
  useMountEffect(() => {
    if (initialValue !== undefined && !value) setValue(initialValue);
  });
  const selector = options && !Array.isArray(options) ? options.selector : undefined;
  const models = useGetModelsForForm(selector);
  const radioOptions = useMemo(
    () => resolveRadioOptions(options, addedOptions, models),
    [options, addedOptions, models],
  );
  return (
    <View.Column setRef={registerView} marginBottom="base" role="radiogroup" aria-label={label}>
      {label ? (
        <View.Column marginBottom="base">
          <Text.Body>{label}</Text.Body>
        </View.Column>
      ) : null}
      <View.Column style={optionProps.isRow && styles.row}>
        {radioOptions.map((option) => (
          <FormRadioButton key={String(option.value)} option={option} {...optionProps} />
        ))}
      </View.Column>
      {canError && <FieldError error={error} />}
    </View.Column>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });

/** A single choice; the circle stands at the right end or at the left. */
export const FormRadioButtonGroup = {
  SpaceBetween: (props: FormRadioButtonGroupProps) => <Group justifyContent="space-between" {...props} />,
  FlexStart: (props: FormRadioButtonGroupProps) => <Group justifyContent="flex-start" {...props} />,
};
