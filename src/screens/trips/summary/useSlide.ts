import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scaleParser } from '@/components';

const SLIDE = { duration: 250, easing: Easing.linear };

/** On a phone that lies on its side there is no room for buttons one below the other. */
export const useIsLow = () => useSafeAreaFrame().height < scaleParser('400@vs');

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
