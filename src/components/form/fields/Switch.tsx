import { type KeyboardEvent, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { colorParser, colors, moderateScale, type SpacingName, standardsParser } from '@/components/theme';
import { BrowserHitArea } from '@/components/touchable/BrowserHitArea';
import { DeviceService } from '@/services/DeviceService';
import { isWeb } from '@/utils/platform';

export interface SwitchProps {
  value: boolean | undefined;
  /** Asks the owner for the new value; the switch itself only follows `value`. */
  onValueChange?(value: boolean): void;
  width?: SpacingName;
  /** Design units. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

const factor = DeviceService.isTablet() ? 0.5 : 1;
const border = moderateScale(1, factor);
// Switches often stand right below each other.
const hitSlop = { top: 4, bottom: 4, left: 16, right: 16 };

export function Switch({
  value = false,
  onValueChange,
  width = 'largeSmall',
  height = 20,
  style,
  accessibilityLabel,
}: SwitchProps) {
  const trackWidth = standardsParser(width, false, factor);
  const diameter = moderateScale(height - 2, factor);
  const travel = trackWidth - diameter - 2 * border;
  const offset = useSharedValue(value ? travel : 0);
  useEffect(() => {
    offset.value = withTiming(value ? travel : 0, { duration: 250 });
  }, [offset, value, travel]);

  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      offset.value,
      [0, travel],
      [colors.baseWhite, colors.interactionActive],
    ),
  }));
  const position = useAnimatedStyle(() => ({ left: offset.value }));

  const toggle = () => onValueChange?.(!value);
  const tap = Gesture.Tap().runOnJS(true).hitSlop(hitSlop).onStart(toggle);
  const onKeyDownCapture = (event: KeyboardEvent) => {
    if (event.key !== ' ' && event.key !== 'Enter') return;
    event.preventDefault();
    // The gesture system would take the key for a tap and switch back.
    event.stopPropagation();
    toggle();
  };
  return (
    <GestureDetector gesture={tap}>
      <Animated.View
        testID="switch"
        accessible
        accessibilityRole="switch"
        aria-checked={value}
        accessibilityLabel={accessibilityLabel}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={toggle}
        {...(isWeb && { tabIndex: 0, onKeyDownCapture })}
        style={[
          {
            width: trackWidth,
            height: moderateScale(height, factor),
            borderRadius: moderateScale(height / 2, factor),
            borderWidth: border,
            borderColor: colorParser('$colors-baseGray'),
          },
          fill,
          style,
        ]}
      >
        {isWeb && <BrowserHitArea hitSlop={hitSlop} />}
        <Animated.View
          style={[
            {
              position: 'absolute',
              top: 0,
              bottom: 0,
              width: diameter,
              borderRadius: moderateScale((height - 2) / 2, factor),
              backgroundColor: colorParser('$colors-baseWhite'),
              shadowColor: colorParser('$colors-baseBrown'),
              shadowOffset: value ? { width: 2, height: 0 } : { width: 0, height: 2 },
              shadowOpacity: 0.24,
              shadowRadius: moderateScale(4, factor),
              elevation: 2,
            },
            position,
          ]}
        />
      </Animated.View>
    </GestureDetector>
  );
}
