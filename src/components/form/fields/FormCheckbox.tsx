import type { ComponentType } from 'react';
import { useForm } from '../useForm';
import { Checkbox, type CheckboxProps } from './Checkbox';

export interface FormCheckboxProps extends CheckboxProps {
  id: string;
}

function useCheckbox(props: FormCheckboxProps, Component: ComponentType<CheckboxProps>) {
  const { value, setValue, error, registerView } = useForm(props.id);
  return <Component value={value} setValue={setValue} error={error} setRef={registerView} {...props} />;
}

/** A checkbox for one value of the form. */
export const FormCheckbox = Object.assign((props: FormCheckboxProps) => useCheckbox(props, Checkbox), {
  LeftAligned: (props: FormCheckboxProps) => useCheckbox(props, Checkbox.LeftAligned),
  SpaceBetween: (props: FormCheckboxProps) => useCheckbox(props, Checkbox.SpaceBetween),
  Label: Checkbox.Label,
  CheckboxIcon: Checkbox.CheckboxIcon,
});
