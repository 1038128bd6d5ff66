import { BaseInput } from '@/components/input';
import { View } from '@/components/view';
import { FieldError } from './FieldError';
import { type TextFieldProps, toFieldText, useTextField } from './useTextField';

export function FormInput(props: TextFieldProps) {
  const { form, inputProps } = useTextField(props);
  const { nextInput, returnKeyShouldSubmit, ...ownProps } = props;
  return (
    <View.Column marginBottom="small">
      <BaseInput.Boxed
        {...ownProps}
        {...inputProps}
        value={toFieldText(form.value)}
        onChangeText={form.setValue}
      />
      <FieldError error={form.error} />
    </View.Column>
  );
}
