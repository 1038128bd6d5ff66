import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Image, ScaledStyleSheet, standardsParser } from '@/components';

interface Props {
  /** The height whose middle the tip points at; by default the screen's. */
  screenHeight?: number;
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** Where the tip of the pin points, from the top left corner of the screen. */
export function usePinTip(screenHeight?: number): [x: number, y: number] {
  const { width, height } = useSafeAreaFrame();
  return [width / 2, (screenHeight ?? height) / 2];
}

/** A pin that stays in the middle while the map moves under it. */
export function CustomStopPin({ screenHeight, style }: Props) {
  const [x, y] = usePinTip(screenHeight);
  const side = standardsParser('largeXLarge', true);
  return (
    <Animated.View
      style={[styles.pin, { width: side, height: side, left: x - side / 2, top: y - side }, style]}
    >
      <Image uri="custom_stop_pin" width={56} height={56} scaleVertically resizeMode="contain" />
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  pin: { position: 'absolute', pointerEvents: 'none', alignItems: 'center', justifyContent: 'flex-end' },
});
