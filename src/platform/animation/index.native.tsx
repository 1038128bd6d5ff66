import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { AnimationViewProps } from './types';

export type { AnimationViewProps } from './types';

/** Plays an animation as soon as it is shown. */
export const AnimationView = ({ source, loop = false, resizeMode, style }: AnimationViewProps) => (
  <LottieView source={source as AnimationObject} autoPlay loop={loop} resizeMode={resizeMode} style={style} />
);
