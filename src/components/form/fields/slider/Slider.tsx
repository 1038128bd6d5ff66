import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useComponentDimensions } from '@/components/hooks';
import { View } from '@/components/view';
import { sliderStyles as styles } from './sliderStyles';
import { THUMB_CONTAINER_WIDTH, ThumbContainer, type ThumbLabels } from './ThumbContainer';
import { type SliderOptions, useSlider } from './useSlider';

export interface SliderProps
  extends ThumbLabels,
    Pick<SliderOptions, 'min' | 'max' | 'value' | 'step' | 'onValueChange' | 'onSlidingComplete'> {
  renderThumb(): ReactNode;
  testID?: string;
}

/** A thin track with one thumb. */
export function Slider({
  renderThumb,
  min,
  max,
  value = 0,
  step = 10,
  onValueChange,
  onSlidingComplete,
  ...labels
}: SliderProps) {
  const [{ width: sliderWidth }, onLayout] = useComponentDimensions();
  const { onGestureEvent, scrollTranslationStyle, progressStyle, moveTo } = useSlider({
    sliderWidth,
    knobWidth: THUMB_CONTAINER_WIDTH,
    step,
    value,
    min,
    max,
    onValueChange,
    onSlidingComplete,
  });
  return (
    <View style={styles.slider}>
      <View style={styles.track} onLayout={onLayout}>
        <Animated.View style={[styles.fill, progressStyle]} />
      </View>
      <ThumbContainer
        gesture={onGestureEvent}
        value={value}
        step={step}
        min={min}
        max={max}
        onMove={moveTo}
        style={scrollTranslationStyle}
        {...labels}
      >
        {renderThumb()}
      </ThumbContainer>
    </View>
  );
}
