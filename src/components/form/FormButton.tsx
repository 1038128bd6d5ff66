/*
 * Draws a primary button that submits the form around it, with an optional icon after the label.
 * The handler and the disabled state both come from the form.
 */
import { memo } from 'react';
import { Button } from '@/components/button';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import type { FormValues } from './types';
import { useFormActions, useFormState } from './useForm';

export interface FormButtonProps {
  label: string;
  id?: string;
  eventID?: string;
  testID?: string;
  icon?: IconKey;
  loading?: boolean;
  disabled?: boolean | ((values: FormValues) => boolean);
}

/** Checks and submits the form. */
export const FormButton = memo(function FormButton({ label, icon, disabled, ...props }: FormButtonProps) {
  const { onSubmit } = useFormActions();
  // A function is asked again with the form's current values, and only its boolean answer is
  // selected from the state.
  const isDisabled = useFormState(({ values }) =>
    typeof disabled === 'function' ? disabled(values) : Boolean(disabled),
  );
  // The remaining props are spread first, so they cannot replace the disabled state or the submit
  // handler.
  return (
    <Button.Primary {...props} disabled={isDisabled} onPress={onSubmit}>
      <View.Row alignItems="center" justifyContent="center">
        <Text.CtaButton fontColor="$colors-baseWhite">{label}</Text.CtaButton>
        {icon && (
          <View.Column marginLeft="base">
            <Icon icon={icon} tintColor="$colors-baseWhite" />
          </View.Column>
        )}
      </View.Row>
    </Button.Primary>
  );
});
