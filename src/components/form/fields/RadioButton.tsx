import type { ReactNode } from 'react';
import { PixelRatio } from 'react-native';
import { Text } from '@/components/text';
import { moderateVerticalScale, ScaledStyleSheet } from '@/components/theme';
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

/** Whole pixels: with a fraction of one, a small circle is drawn oval. */
const getCircle = (size: number) => {
  const diameter = PixelRatio.roundToNearestPixel(moderateVerticalScale(size, 0.3));
  return { width: diameter, height: diameter, borderRadius: diameter / 2 };
};

const styles = ScaledStyleSheet.create({
  ring: {
    ...getCircle(24),
    borderWidth: '1@ms0.3',
    borderColor: '$colors-baseGray',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { ...getCircle(16), backgroundColor: '$colors-interactionActive' },
});

export const RadioButton = Object.assign(BaseRadioButton, { Selected, Label, Description });
