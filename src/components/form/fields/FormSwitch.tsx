import { Text } from '@/components/text';
import { View } from '@/components/view';
import { useForm } from '../useForm';
import { Switch, type SwitchProps } from './Switch';

export interface FormSwitchProps extends Omit<SwitchProps, 'value' | 'onValueChange'> {
  id: string;
  label?: string;
}

export function FormSwitch({ id, label, ...props }: FormSwitchProps) {
  const { value, setValue } = useForm<boolean>(id);
  return (
    <View.Row alignItems="flex-start" justifyContent="space-between">
      {label ? (
        <Text.Body marginRight="base" flexShrink>
          {label}
        </Text.Body>
      ) : null}
      <View.Column paddingTop="small">
        <Switch accessibilityLabel={label} {...props} value={value} onValueChange={setValue} />
      </View.Column>
    </View.Row>
  );
}
