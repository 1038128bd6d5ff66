/*
 * Shows a label and its value side by side, with a divider below, and unfolds them after a delay
 * set by the row's index. A blank value draws nothing, yet the row stays mounted and keeps its
 * place in the sequence.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { isBlank } from './getSummary';
import { unfold } from './unfold';

interface Props {
  label: string;
  value: unknown;
  /** Its place among all rows of the section, blank ones too. */
  index: number;
  /**
   * Longer text is cut off at this many lines, without an ellipsis.
   */
  numberOfLines?: number;
}

/** One line of a section's summary. */
export function Row({ label, value, index, numberOfLines = 1 }: Props) {
  const shown = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: unfolds anew with each new value
  useEffect(() => {
    // Restarts from folded. The delay counts blank rows too: with the middle one of three blank,
    // the others start at 0 and 700 ms.
    shown.set(0);
    shown.set(unfold(index));
  }, [shown, index, value]);
  const style = useAnimatedStyle(() => ({ opacity: shown.get(), transform: [{ scaleY: shown.get() }] }));

  // Only after the hooks, whose order must not depend on the value.
  if (isBlank(value)) return null;
  return (
    <Animated.View style={style}>
      <View.Row paddingVertical="base">
        <View.Column flex={1} marginRight="base">
          <Text.BodySmallSemiBold textAlign="left">{label}</Text.BodySmallSemiBold>
        </View.Column>
        <View.Column flex={1}>
          <Text.BodySmall textAlign="left" numberOfLines={numberOfLines} ellipsizeMode="clip">
            {String(value)}
          </Text.BodySmall>
        </View.Column>
      </View.Row>
      <View.Divider backgroundColor="$colors-baseGrayLight" />
    </Animated.View>
  );
}
