/*
 * Draws a round overlay with a check, a cross or the word for "unsure". The caller's animated
 * style decides when it can be seen, so it can stay mounted between answers, and it lets touches
 * through to what lies below.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { colorParser, verticalScale } from '@/components/theme';

export type AnswerKind = 'yes' | 'no' | 'unsure';

const drawings = {
  yes: <Icon icon="check" size={75} tintColor="$colors-interactionPrimary" />,
  no: <Icon icon="close" size={75} tintColor="$colors-accentsGasStationRed" />,
  unsure: <Text.BodySemiBold style={{ fontSize: 24, lineHeight: 34 }}>UNSURE</Text.BodySemiBold>,
};

/** Shows on the card what was answered. */
export function AnswerIndicator({
  kind,
  style,
}: {
  kind: AnswerKind;
  style: StyleProp<AnimatedStyle<ViewStyle>>;
}) {
  // Half of this is the corner radius, which makes the square a circle at whatever size the
  // scaling gives.
  const diameter = verticalScale(188);
  const circle: ViewStyle = {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: colorParser('$colors-baseWhiteOverlay'),
    pointerEvents: 'none',
  };
  // The caller's style comes last, so its opacity applies over the fixed look.
  return (
    <Animated.View aria-hidden style={[circle, style]}>
      {drawings[kind]}
    </Animated.View>
  );
}
