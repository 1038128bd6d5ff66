/*
 * Shows either a turning icon or a check mark whose colours and opacity tell whether the section
 * is complete. Loading takes precedence over completeness. The spinner mounts anew each time
 * loading begins, so its rotation starts from 0 degrees.
 */
import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '@/components/icon';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';

/**
 * 5000 degrees in 5000 ms is one degree per millisecond, almost 14 turns in all. Linear easing
 * keeps the speed even; after five seconds the icon stands still if it is still there.
 */
const TURN = { toValue: 5000, timing: { duration: 5000, easing: Easing.linear } };

function Spinner() {
  const degrees = useSharedValue(0);
  useEffect(() => degrees.set(withTiming(TURN.toValue, TURN.timing)), [degrees]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  return (
    <Animated.View style={style}>
      <Icon icon="loading" size="medium" tintColor="$colors-interactionPrimary" />
    </Animated.View>
  );
}

/** Whether a section is filled in; turns while its summary unfolds. */
export function StatusBadge({ isLoading, isComplete }: { isLoading: boolean; isComplete: boolean }) {
  // Leaving this branch unmounts the spinner, so nothing has to stop it.
  if (isLoading) return <Spinner />;
  return (
    <View.Column
      alignItems="center"
      justifyContent="center"
      backgroundColor={isComplete ? '$colors-interactionPrimary' : '$colors-baseGrayLight'}
      style={[styles.badge, { opacity: isComplete ? 1 : 0.5 }]}
    >
      <Icon
        icon="check"
        size="mediumSmall"
        tintColor={isComplete ? '$colors-baseWhite' : '$colors-baseGray'}
      />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  badge: { width: 24, height: 24, borderRadius: '@borderRadiusLarge' },
});
