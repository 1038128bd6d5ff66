import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useComponentDimensions } from '@/components/hooks';
import { View } from '@/components/view';
import { sliderStyles as styles } from './sliderStyles';
import { THUMB_CONTAINER_WIDTH, ThumbContainer, type ThumbLabels } from './ThumbContainer';
import { type RangeSliderOptions, useRangeSlider } from './useRangeSlider';

export interface RangedSliderProps
  extends Pick<RangeSliderOptions, 'min' | 'max' | 'value' | 'step' | 'onValueChange' | 'onSlidingComplete'> {
  renderThumb(): ReactNode;
  /** For the low and the high thumb. */
  labels?: readonly [ThumbLabels, ThumbLabels];
  testID?: string;
}

/** A thin track with a low and a high thumb. */
export function RangedSlider({
  renderThumb,
  min,
  max,
  value,
  step = 10,
  onValueChange,
  onSlidingComplete,
  labels,
  testID,
}: RangedSliderProps) {
  const [{ width: sliderWidth }, onLayout] = useComponentDimensions();
  const slider = useRangeSlider({
    sliderWidth,
    knobWidth: THUMB_CONTAINER_WIDTH,
    step,
    value,
    min,
    max,
    onValueChange,
    onSlidingComplete,
  });
  const [low, high] = value;
  return (
    <View style={styles.slider}>
      <View style={styles.track} onLayout={onLayout}>
        <Animated.View style={[styles.fill, slider.progressStyle]} />
      </View>
      <ThumbContainer
        gesture={slider.onPrimaryThumbGestureEvent}
        value={low}
        step={step}
        min={min}
        max={high}
        onMove={(at) => slider.moveTo(at, 0)}
        style={slider.primaryThumbTranslationStyle}
        testID={testID && `${testID}_low`}
        {...labels?.[0]}
      >
        {renderThumb()}
      </ThumbContainer>
      <ThumbContainer
        gesture={slider.onSecondaryThumbGestureEvent}
        value={high}
        step={step}
        min={low}
        max={max}
        onMove={(at) => slider.moveTo(at, 1)}
        style={slider.secondaryThumbTranslationStyle}
        testID={testID && `${testID}_high`}
        {...labels?.[1]}
      >
        {renderThumb()}
      </ThumbContainer>
    </View>
  );
}
