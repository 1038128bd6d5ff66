import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { Fade } from './headerFade';

interface Props {
  y: SharedValue<number>;
  opacity: Fade;
  /** How far the layer moves up or down. */
  move?: Fade;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A layer of the header that follows the scroll offset. */
export function Fading({ y, opacity, move, style, children }: Props) {
  const animated = useAnimatedStyle(() => {
    const at = ({ from, to, start, end }: Fade) =>
      interpolate(y.value, [start, end], [from, to], Extrapolation.CLAMP);
    return { opacity: at(opacity), transform: move ? [{ translateY: at(move) }] : [] };
  }, [y, opacity, move]);
  return <Animated.View style={[style, animated]}>{children}</Animated.View>;
}
