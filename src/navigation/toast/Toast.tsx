import { type ReactNode, useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { type ColorToken, colorParser, ScaledStyleSheet, standardsParser } from '@/components/theme';
import { EventedTouchableOpacity } from '@/components/touchable';
import { isWeb } from '@/utils/platform';

export const TOAST_DISPLAY_TIME = 5000;
const FADE_MS = 250;

export interface ToastConfig {
  id: string;
  backgroundColor?: ColorToken;
  renderToast(): ReactNode;
  /** Lifts this toast alone, in points. */
  bottomOffset?: number;
}

interface Props {
  /** Its place in the column, 0 for a toast on its own. */
  index: number;
  config: ToastConfig;
  removeToast(id: string): void;
}

/** A short notice that rises, stays five seconds and fades; a tap closes it at once. */
export function Toast({ index, config, removeToast }: Props) {
  const { id, backgroundColor = '$colors-baseNeutral', renderToast, bottomOffset = 0 } = config;
  const shown = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(shown, { toValue, duration: FADE_MS, useNativeDriver: !isWeb });
    fade(1).start();
    const timer = setTimeout(() => {
      fade(0).start(({ finished }) => finished && removeToast(id));
    }, TOAST_DISPLAY_TIME);
    return () => clearTimeout(timer);
  }, [id, removeToast, shown]);

  const start = index * standardsParser('medium', true);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return (
    <Animated.View
      style={[styles.frame, { opacity: shown, transform: [{ translateY }], marginBottom: bottomOffset }]}
    >
      <EventedTouchableOpacity
        id="toast_close"
        testID="toast_close"
        accessibilityRole="alert"
        onPress={() => removeToast(id)}
        style={[styles.card, { backgroundColor: colorParser(backgroundColor) }]}
      >
        {renderToast()}
      </EventedTouchableOpacity>
    </Animated.View>
  );
}

const styles = ScaledStyleSheet.create({
  frame: { pointerEvents: 'box-none' },
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: '@mediumSmall',
    marginBottom: '@medium',
    padding: '@mediumSmall',
    borderRadius: '@borderRadiusSmall',
    shadowColor: '$colors-baseBlack',
    shadowOpacity: 0.2,
    shadowRadius: '@base',
    elevation: 4,
  },
});
