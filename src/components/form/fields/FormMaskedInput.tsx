import { formatWithMask, type Mask } from 'react-native-mask-input';
import { BaseInput } from '@/components/input';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { FieldError } from './FieldError';
import { type TextFieldProps, toFieldText, useTextField } from './useTextField';

export interface FormMaskedInputProps extends TextFieldProps {
  mask: Mask;
}

/** Shows its value in the frame of the mask and stores it bare. */
export function FormMaskedInput(props: FormMaskedInputProps) {
  const { form, inputProps } = useTextField(props);
  const { nextInput, returnKeyShouldSubmit, mask, label, ...ownProps } = props;
  return (
    <View.Column marginBottom="small">
      <Text.BodySmall marginBottom="small">{label}</Text.BodySmall>
      <BaseInput.Boxed
        accessibilityLabel={label}
        {...ownProps}
        {...inputProps}
        placeholder=""
        clearButtonMode="never"
        value={formatWithMask({ text: toFieldText(form.value), mask }).masked}
        onChangeText={(text) => form.setValue(formatWithMask({ text, mask }).unmasked)}
      />
      <FieldError error={form.error} />
    </View.Column>
  );
}

const digits = (count: number): RegExp[] => Array(count).fill(/\d/);
const phoneMask: Mask = ['(', ...digits(3), ')', ' ', ...digits(3), '-', ...digits(4)];

export const FormMaskedPhoneInput = (props: TextFieldProps) => (
  <FormMaskedInput {...props} mask={phoneMask} />
);
