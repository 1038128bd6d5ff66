import { useCallback, useEffect, useMemo } from 'react';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { makeThumbPan } from './makeThumbPan';
import { clamp, getSliderValue, snapPosition } from './sliderMath';

export interface SliderOptions {
  /** Measured width of the track; 0 before the first layout. */
  sliderWidth: number;
  knobWidth: number;
  step?: number;
  value?: number;
  min: number;
  max: number;
  /** Keep the thumb from parts of the track. */
  lowerLimit?: number;
  upperLimit?: number;
  /** Called on every movement of a drag. */
  onValueChange?(value: number): void;
  /** Called once, when the thumb is let go. */
  onSlidingComplete?(value: number): void;
}

/** One thumb on a track, dragged and drawn on the UI thread. */
export function useSlider({
  sliderWidth,
  knobWidth,
  step = 10,
  value = 0,
  min,
  max,
  lowerLimit = min,
  upperLimit = max,
  onValueChange,
  onSlidingComplete,
}: SliderOptions) {
  const sliderWidthRange = Math.max(sliderWidth - knobWidth, 0);
  const widthStep = sliderWidthRange / ((max - min) / step);
  const getPosition = useCallback((at: number) => ((at - min) / step) * widthStep, [min, step, widthStep]);
  const translateX = useSharedValue(Math.floor(getPosition(value)));
  const offsetX = useSharedValue(0);
  const reportChange = useLatestCallback(onValueChange);
  const reportEnd = useLatestCallback(onSlidingComplete);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new width moves the thumb, a new value does not
  useEffect(() => {
    translateX.value = getPosition(value);
  }, [sliderWidth]);

  const onGestureEvent = useMemo(() => {
    const lowest = getPosition(lowerLimit);
    const highest = upperLimit === max ? sliderWidth : getPosition(upperLimit);
    return makeThumbPan(translateX, offsetX, sliderWidthRange, (wanted, isOver) => {
      'worklet';
      translateX.value = snapPosition(wanted, widthStep, lowest, highest);
      const reached = getSliderValue(translateX.value / sliderWidthRange, min, max, step);
      scheduleOnRN(isOver ? reportEnd : reportChange, reached);
    });
  }, [
    translateX,
    offsetX,
    sliderWidthRange,
    widthStep,
    sliderWidth,
    getPosition,
    lowerLimit,
    upperLimit,
    min,
    max,
    step,
    reportChange,
    reportEnd,
  ]);

  const scrollTranslationStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(translateX.value, 0, sliderWidthRange) }],
  }));
  const progressStyle = useAnimatedStyle(() => ({ width: translateX.value }));

  /** Puts the thumb at a value without a drag. */
  const place = useCallback(
    (at: number) => {
      translateX.value = getPosition(at);
    },
    [translateX, getPosition],
  );
  /** A whole move at once, as by a key. */
  const moveTo = (at: number) => {
    place(at);
    onValueChange?.(at);
    onSlidingComplete?.(at);
  };

  return { onGestureEvent, scrollTranslationStyle, progressStyle, place, moveTo };
}
