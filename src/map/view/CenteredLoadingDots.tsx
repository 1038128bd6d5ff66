import { useEffect } from 'react';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, shadows, View } from '@/components';

const CYCLE_MS = 800;
const DOTS = [0, 1, 2];
const [WIDTH, HEIGHT] = [100, 40];

/** The dots swell one after the other. */
function Dot({ index, clock }: { index: number; clock: SharedValue<number> }) {
  const style = useAnimatedStyle(() => {
    const wave = Math.sin(2 * Math.PI * (clock.get() - index / 6));
    return { opacity: 0.7 + 0.3 * wave, transform: [{ scale: 0.85 + 0.15 * wave }] };
  });
  return <Animated.View style={[styles.dot, style]} />;
}

/** Covers the middle of a map while its results load. */
export function CenteredLoadingDots() {
  const { x, y, width, height } = useSafeAreaFrame();
  const clock = useSharedValue(0);
  useEffect(() => {
    clock.set(withRepeat(withTiming(1, { duration: CYCLE_MS, easing: Easing.linear }), -1));
  }, [clock]);
  const place = { left: x + (width - WIDTH) / 2, top: y + (height - HEIGHT) / 2 };
  return (
    <View
      pointerEvents="none"
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[styles.box, place]}
    >
      {DOTS.map((index) => (
        <Dot key={index} index={index} clock={clock} />
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 3,
    backgroundColor: '$colors-baseWhite',
    ...shadows.quarvelBoxShadow,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: '$colors-activityIndicatorDots' },
});
