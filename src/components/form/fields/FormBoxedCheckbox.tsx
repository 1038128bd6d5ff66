import { useForm } from '../useForm';
import { BoxedCheckbox, type BoxedCheckboxProps } from './BoxedCheckbox';

export interface FormBoxedCheckboxProps extends Omit<BoxedCheckboxProps, 'value' | 'setValue' | 'error'> {
  id: string;
}

export function FormBoxedCheckbox(props: FormBoxedCheckboxProps) {
  const { value, setValue, error, registerView } = useForm(props.id);
  return <BoxedCheckbox {...props} value={value} setValue={setValue} error={error} setRef={registerView} />;
}
