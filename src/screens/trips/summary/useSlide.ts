import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const SLIDE = { duration: 250, easing: Easing.linear };

/** A number that glides to its target, also when that changes on the way. */
export function useSlide(target: number, start = target) {
  const value = useSharedValue(start);
  useEffect(() => value.set(withTiming(target, SLIDE)), [value, target]);
  return value;
}

export function useFade(isShown: boolean) {
  const opacity = useSlide(isShown ? 1 : 0);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
