import type { BoxedInputProps } from '@/components/input';
import { type FormBinding, useForm } from '../useForm';

export interface TextFieldProps extends Omit<BoxedInputProps, 'id' | 'value' | 'error' | 'setRef'> {
  id: string;
  /** The field that the return key moves on to. */
  nextInput?: string;
  /** The return key submits the form when there is no next field. */
  returnKeyShouldSubmit?: boolean;
}

/** Falsy values, a zero among them, show as an empty field. */
export const toFieldText = (value: unknown) => (value ? String(value) : '');

interface TextField {
  form: FormBinding;
  /** For the text input, after the caller's own properties. */
  inputProps: Pick<BoxedInputProps, 'returnKeyType' | 'onSubmitEditing' | 'setRef' | 'error'>;
}

/** Binds a text input to its form: value, focus and return key. */
export function useTextField({
  id,
  nextInput,
  returnKeyType = nextInput ? 'next' : 'done',
  returnKeyShouldSubmit,
}: TextFieldProps): TextField {
  const form = useForm(id);
  const onSubmitEditing = () => {
    if (nextInput) form.next?.(nextInput);
    else if (returnKeyShouldSubmit) form.onSubmit?.();
  };
  return { form, inputProps: { returnKeyType, onSubmitEditing, setRef: form.register, error: form.error } };
}
