import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { formatWithMask, type Mask } from 'react-native-mask-input';
import { BaseInput } from '@/components/input';
import { getCaret, setCaret } from '@/components/input/caret';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { FieldError } from './FieldError';
import { type TextFieldProps, toFieldText, useTextField } from './useTextField';

export interface FormMaskedInputProps extends TextFieldProps {
  mask: Mask;
}

/** Writing the mask anew would send the caret to the end; it stays behind the character just typed. */
function useCaret() {
  const input = useRef<TextInput>(null);
  const [edit, setEdit] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (edit) setCaret(input.current, edit.caret);
  }, [edit]);
  return { input, moveCaret: (caret: number) => setEdit({ caret }) };
}

/** Shows its value in the frame of the mask and stores it bare. */
export function FormMaskedInput(props: FormMaskedInputProps) {
  const { form, inputProps } = useTextField(props);
  const { nextInput, returnKeyShouldSubmit, mask, label, ...ownProps } = props;
  const { input, moveCaret } = useCaret();
  const { register } = form;
  const setRef = useCallback(
    (element: TextInput | null) => {
      input.current = element;
      register(element);
    },
    [input, register],
  );

  const change = (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    const before = formatWithMask({ text: text.slice(0, getCaret(event)), mask });
    form.setValue(formatWithMask({ text, mask }).unmasked);
    moveCaret(before.masked.length);
  };
  return (
    <View.Column marginBottom="small">
      <Text.BodySmall marginBottom="small">{label}</Text.BodySmall>
      <BaseInput.Boxed
        accessibilityLabel={label}
        {...ownProps}
        {...inputProps}
        setRef={setRef}
        placeholder=""
        clearButtonMode="never"
        value={formatWithMask({ text: toFieldText(form.value), mask }).masked}
        onChange={change}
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
