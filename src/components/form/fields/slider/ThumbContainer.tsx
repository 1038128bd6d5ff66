import type { ReactNode } from 'react';
import { type AccessibilityActionEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { isWeb } from '@/utils/platform';
import { useIsDimmed } from '../../DimmedContext';
import { getKeyTarget } from './sliderMath';

/** What screen readers say of a thumb. */
export interface ThumbLabels {
  accessibilityLabel?: string;
  /** The value in words, such as "5 years". */
  valueText?: string;
}

interface ThumbContainerProps extends ThumbLabels {
  gesture: PanGesture;
  value: number;
  step: number;
  min: number;
  max: number;
  disabled?: boolean;
  /** The thumb was moved without a drag: by a key, or by a screen reader's gesture. */
  onMove(value: number): void;
  /** The part of the track that the thumb takes up; it may reach a little past the track's ends. */
  width?: number;
  style: StyleProp<AnimatedStyle<ViewStyle>>;
  testID?: string;
  children: ReactNode;
}

export const THUMB_CONTAINER_WIDTH = 30;
export const THUMB_SIZE = 40;

/** The part of a slider that is dragged, focused and read out. */
export function ThumbContainer({
  gesture,
  value,
  step,
  min,
  max,
  disabled = false,
  onMove,
  width = THUMB_CONTAINER_WIDTH,
  accessibilityLabel,
  valueText,
  style,
  testID,
  children,
}: ThumbContainerProps) {
  const isDisabled = useIsDimmed() || disabled;
  const press = (key: string) => {
    const target = isDisabled ? undefined : getKeyTarget(key, value, step, min, max);
    if (target !== undefined && target !== value) onMove(target);
    return target !== undefined;
  };
  const onKeyDown = (event: { key: string; preventDefault(): void }) => {
    if (press(event.key)) event.preventDefault();
  };
  const onAccessibilityAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    press(nativeEvent.actionName === 'increment' ? 'ArrowRight' : 'ArrowLeft');
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y" userSelect="none">
      <Animated.View
        testID={testID}
        accessible
        role="slider"
        aria-label={accessibilityLabel}
        aria-valuenow={value}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuetext={valueText ?? String(value)}
        aria-disabled={isDisabled || undefined}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={onAccessibilityAction}
        {...(isWeb && { tabIndex: isDisabled ? -1 : 0, onKeyDown })}
        style={[styles.container, { left: (width - THUMB_SIZE) / 2 }, style]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    outlineOffset: 2,
  },
});
