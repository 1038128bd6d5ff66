/*
 * Draws a slider with one thumb and joins the measured width, the hook that turns gestures into
 * values and animated styles, and the container that carries the gesture and the accessibility
 * props. A value reached by the thumb goes into a ref and then to the owner; a value from the
 * owner is compared with that ref, and only a different one moves the thumb. The owner is expected
 * to pass the reported value back as `value`.
 */
import { useEffect, useRef } from 'react';
import Animated from 'react-native-reanimated';
import { SliderThumb } from '@/components/form/fields/slider/SliderThumb';
import { THUMB_SIZE, ThumbContainer } from '@/components/form/fields/slider/ThumbContainer';
import { useSlider } from '@/components/form/fields/slider/useSlider';
import { useComponentDimensions } from '@/components/hooks';
import { Text } from '@/components/text';
import { colorParser, ScaledStyleSheet, standardsParser } from '@/components/theme';
import { View } from '@/components/view';

export interface DriveTimeSliderProps {
  /** The thumb's place among the options. */
  value?: number;
  /**
   * `min` and `max` are the ends of the scale; the limits, which default to them, narrow only
   * where the thumb may go.
   */
  min?: number;
  max: number;
  step?: number;
  /** The thumb can't be moved past these. */
  lowerLimit?: number;
  upperLimit?: number;
  disabled?: boolean;
  minTrackColor?: string;
  maxTrackColor?: string;
  trackHeight?: number;
  /**
   * Gets a list holding the one value, such as `[3]`, and so does `onSlidingComplete`.
   */
  onValueChange?(values: number[]): void;
  onSlidingComplete?(values: number[]): void;
  /** Stands above the slider. */
  label?: string;
  accessibilityLabel?: string;
}

/**
 * The limits can default to `min` and `max` only because those stand before them: parameter
 * defaults are filled from left to right.
 */
export function DriveTimeSlider({
  value = 0,
  min = 0,
  max,
  step = 1,
  lowerLimit = min,
  upperLimit = max,
  disabled = false,
  minTrackColor = colorParser('$colors-interactionActive'),
  maxTrackColor = colorParser('$colors-baseTint'),
  trackHeight = standardsParser('small', true, 2),
  onValueChange,
  onSlidingComplete,
  label,
  accessibilityLabel = 'Drive time',
}: DriveTimeSliderProps) {
  // The width comes from the layout of the slider view, so the hook gets the real one only after
  // that view was measured.
  const [{ width: sliderWidth }, onLayout] = useComponentDimensions();
  // The last value that thumb and owner agreed on. It is a ref so that writing it during a drag
  // causes no render.
  const lastValue = useRef(value);
  const { onGestureEvent, scrollTranslationStyle, progressStyle, place, moveTo } = useSlider({
    sliderWidth,
    knobWidth: THUMB_SIZE,
    step,
    value,
    min,
    max,
    lowerLimit,
    upperLimit,
    onValueChange: (reached) => {
      // Written before the owner is told, so that the value it passes back is already known as the
      // thumb's own.
      lastValue.current = reached;
      onValueChange?.([reached]);
    },
    onSlidingComplete: (reached) => {
      // Recorded here as well, for an owner that listens only to the end of a drag.
      lastValue.current = reached;
      onSlidingComplete?.([reached]);
    },
  });
  // Follows its owner, but not the echo of its own drag.
  useEffect(() => {
    // After a drag to 3, the owner's 3 equals the ref and the thumb is left alone; if the owner
    // then passes 5, `place(5)` moves it. On mount the two are equal, as the hook was already
    // given `value`.
    if (value !== lastValue.current) place(value);
    // Keeps the ref in step after a change from outside, so the next comparison starts from the
    // current value.
    lastValue.current = value;
  }, [value, place]);

  // A radius of half the height gives round ends, and the track's hidden overflow clips the
  // progress bar to them.
  const bar = { height: trackHeight, borderRadius: trackHeight / 2 };
  return (
    <View.Column alignItems="center" style={styles.column}>
      {label ? (
        <Text.BodySmallBold letterSpacing={1} marginBottom="medium">
          {label.toUpperCase()}
        </Text.BodySmallBold>
      ) : null}
      <View style={styles.slider} onLayout={onLayout}>
        <View style={[bar, styles.track, { backgroundColor: maxTrackColor }]}>
          <Animated.View
            style={[
              {
                height: trackHeight,
                backgroundColor: disabled ? colorParser('$colors-baseGrayLight') : minTrackColor,
              },
              progressStyle,
            ]}
          />
        </View>
        <ThumbContainer
          gesture={onGestureEvent}
          disabled={disabled}
          value={value}
          step={step}
          min={lowerLimit}
          max={upperLimit}
          onMove={moveTo}
          width={THUMB_SIZE}
          style={scrollTranslationStyle}
          accessibilityLabel={accessibilityLabel}
          valueText={label}
          testID="drive_time_slider"
        >
          <SliderThumb driveTime size={THUMB_SIZE} />
        </ThumbContainer>
      </View>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  column: { width: '100%' },
  slider: { width: '100%', height: '@xLarge', justifyContent: 'center' },
  track: { top: 1, overflow: 'hidden' },
});
