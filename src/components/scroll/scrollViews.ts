import type { ComponentType, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { isWeb } from '@/utils/platform';

type AnyScrollView = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;

const PlainScrollView = ScrollView as AnyScrollView;
const AnimatedScrollView = Animated.ScrollView as unknown as AnyScrollView;
// It is animated as well. Browsers bring a focused field into view by themselves.
const KeyboardScrollView = KeyboardAwareScrollView as unknown as AnyScrollView;

export function getScrollView(isAnimated: boolean, isKeyboardAvoiding: boolean): AnyScrollView {
  if (isKeyboardAvoiding && !isWeb) return KeyboardScrollView;
  return isAnimated ? AnimatedScrollView : PlainScrollView;
}
