import type { Mask } from 'react-native-mask-input';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { FieldError } from './FieldError';
import { MaskedInput, phoneMask } from './MaskedInput';
import { type TextFieldProps, toFieldText, useTextField } from './useTextField';

export interface FormMaskedInputProps extends TextFieldProps {
  mask: Mask;
}

/** Shows its value in the frame of the mask and stores it bare. */
export function FormMaskedInput(props: FormMaskedInputProps) {
  const { form, inputProps } = useTextField(props);
  const { nextInput, returnKeyShouldSubmit, label, ...ownProps } = props;
  return (
    <View.Column marginBottom="small">
      <Text.BodySmall marginBottom="small">{label}</Text.BodySmall>
      <MaskedInput
        accessibilityLabel={label}
        {...ownProps}
        {...inputProps}
        placeholder=""
        clearButtonMode="never"
        value={toFieldText(form.value)}
        setValue={form.setValue}
      />
      <FieldError error={form.error} />
    </View.Column>
  );
}

export const FormMaskedPhoneInput = (props: TextFieldProps) => (
  <FormMaskedInput {...props} mask={phoneMask} />
);
