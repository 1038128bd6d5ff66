import type { ReactNode } from 'react';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { View } from '@/components/view';
import { checkable } from './checkable';

export interface RadioButtonProps<Value> {
  /** The value of the option. */
  id: Value;
  eventID?: string;
  onPress(id: Value): void;
  /** For screen readers; `RadioButton.Selected` draws it. */
  selected: boolean;
  children?: ReactNode;
}

function BaseRadioButton<Value>({ id, eventID, onPress, selected, children }: RadioButtonProps<Value>) {
  return (
    <EventedTouchableOpacity
      eventID={`radio_button_${eventID}`}
      testID={`radio_button_${id}`}
      eventData={{ control: 'radio', id: String(id) }}
      onPress={() => onPress(id)}
      {...checkable('radio', selected)}
    >
      <View.Row>{children}</View.Row>
    </EventedTouchableOpacity>
  );
}

const Selected = ({ selected }: { selected: boolean }) => (
  <View style={styles.ring}>{selected && <View style={styles.dot} />}</View>
);

/** A text, or an element in its place such as a row of stars. */
function Label({ label, boldSelectedLabel }: { label?: ReactNode; boldSelectedLabel?: boolean }) {
  if (typeof label === 'object') return label;
  return boldSelectedLabel ? <Text.BodyBold>{label}</Text.BodyBold> : <Text.Body>{label}</Text.Body>;
}

const Description = ({ description }: { description: string }) => (
  <Text.BodySmall marginTop="base">{description}</Text.BodySmall>
);

const styles = ScaledStyleSheet.create({
  ring: {
    width: '24@mvs0.3',
    height: '24@mvs0.3',
    borderRadius: '12@mvs0.3',
    borderWidth: '1@ms0.3',
    borderColor: '$colors-baseGray',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: '16@mvs0.3',
    height: '16@mvs0.3',
    borderRadius: '8@mvs0.3',
    backgroundColor: '$colors-interactionActive',
  },
});

export const RadioButton = Object.assign(BaseRadioButton, { Selected, Label, Description });
