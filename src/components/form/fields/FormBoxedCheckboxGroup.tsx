import { FormBoxedCheckbox } from './FormBoxedCheckbox';

export interface BoxedOption {
  name: string;
  label?: string;
  subLabel?: string;
  description?: string;
  icon?: string;
}

/** One card for each option, each with a value of its own under the option's name. */
export function FormBoxedCheckboxGroup({
  options,
  disabled = false,
}: {
  options: BoxedOption[];
  disabled?: boolean;
}) {
  return options.map(({ name, ...option }) => (
    <FormBoxedCheckbox key={name} id={name} eventID={name} disabled={disabled} {...option} />
  ));
}
