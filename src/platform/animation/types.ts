import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationViewProps {
  /** A Lottie document. */
  source: object;
  loop?: boolean;
  /** How the drawing fits its frame: whole, or filling it. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}
