import { Button } from '@/components/button';
import { useMountEffect } from '@/components/hooks';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { useForm } from '../useForm';
import { FieldError } from './FieldError';

export interface StepperProps {
  id: string;
  label?: string;
  min?: number;
  /** Nothing or 0 sets no limit. */
  max?: number;
  /** Names the click event of the minus button. */
  eventID?: string;
  description?: string;
}

/** A count with a minus and a plus button. */
export function Stepper({ id, label, min = 0, max, eventID, description }: StepperProps) {
  const { value, setValue, error, registerView } = useForm<number | ''>(id);
  useMountEffect(() => {
    if (value === undefined || value === null) setValue(min);
  });
  // A stored zero counts as no count yet.
  const count = Number(value) || min;
  const decrease = () => setValue(Math.max(count - 1, min));
  const increase = () => setValue(max ? Math.min(count + 1, max) : count + 1);
  const name = label ?? '';
  return (
    <View.Column setRef={registerView} marginTop="mediumLarge">
      <View.Row justifyContent="space-between" marginBottom={description ? 'none' : 'mediumLarge'}>
        <View.Column flexShrink marginRight="base">
          {label ? <Text.Body marginBottom="base">{label}</Text.Body> : null}
        </View.Column>
        <View.Row alignItems="center" style={styles.controls}>
          <Button
            testID={`${id}_stepper_minus`}
            eventID={eventID}
            accessibilityLabel={`Decrease ${name}`}
            disabled={value === min}
            onPress={decrease}
            style={styles.button}
          >
            <Icon icon="minus" />
          </Button>
          <Text.BodySemiBold paddingHorizontal="base">{String(value ?? '') || min}</Text.BodySemiBold>
          <Button
            testID={`${id}_stepper_plus`}
            eventID={`${id}_stepper_plus`}
            accessibilityLabel={`Increase ${name}`}
            disabled={Boolean(max) && value === max}
            onPress={increase}
            style={styles.button}
          >
            <Icon icon="plus" />
          </Button>
        </View.Row>
      </View.Row>
      {description ? <Text.BodySmall marginBottom="mediumLarge">{description}</Text.BodySmall> : null}
      <FieldError error={error} />
      <View.Divider />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  controls: { overflow: 'hidden' },
  button: {
    width: '32@vs',
    height: '32@vs',
    borderRadius: '16@vs',
    backgroundColor: '$colors-baseNeutral',
    paddingHorizontal: '@none',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
