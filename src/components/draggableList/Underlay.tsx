import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ScaledStyleSheet } from '../theme';
import { EventedTouchableOpacity } from '../touchable';

interface Props {
  opacity: SharedValue<number>;
  /** While the drawer is open, a tap beside it sends it down. */
  isOpen: boolean;
  onPress(): void;
}

export function Underlay({ opacity, isOpen, onPress }: Props) {
  const animatedStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={[styles.layer, { pointerEvents: isOpen ? 'auto' : 'none' }, animatedStyle]}>
      {isOpen && (
        <EventedTouchableOpacity
          activeOpacity={1}
          eventID="draggable_header"
          accessibilityLabel="Close the drawer"
          onPress={onPress}
          style={styles.touchable}
        />
      )}
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$colors-overlay',
  },
  touchable: { flex: 1 },
});
