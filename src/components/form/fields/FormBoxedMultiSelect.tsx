import { View } from '@/components/view';
import { useForm } from '../useForm';
import { BoxedCheckbox } from './BoxedCheckbox';
import { FieldError } from './FieldError';
import type { BoxedOption } from './FormBoxedCheckboxGroup';
import { useMultiSelect } from './useMultiSelect';

export interface FormBoxedMultiSelectProps {
  id: string;
  options?: Omit<BoxedOption, 'subLabel'>[];
  disabled?: boolean;
}

/** A multi-select drawn as cards. */
export function FormBoxedMultiSelect({ id, options, disabled }: FormBoxedMultiSelectProps) {
  const { value, setValue, error, registerView } = useForm(id);
  const { checkboxValues, onChangeCallback } = useMultiSelect(value, setValue, options);
  if (!options) return null;
  return (
    <View setRef={registerView}>
      {options.map(({ name, label, description, icon }) => (
        <BoxedCheckbox
          key={name}
          id={name}
          eventID={name}
          label={label}
          description={description}
          icon={icon}
          value={checkboxValues[name] === 1}
          setValue={onChangeCallback}
          disabled={disabled}
        />
      ))}
      <FieldError error={error} />
    </View>
  );
}
