import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { type KeyboardPresence, useKeyboardPresence } from './useKeyboardPresence';

/** An opening keyboard shrinks the area by more than this; such a change must not move the panel. */
const largestFollowedChange = 200;
const closeMs = 200;

export interface AboveKeyboardProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Height of the area in which the panel lives. */
  containerHeight: number;
  /** Where no on-screen keyboard came up, the panel stays on the bottom edge, though the field has lost the focus. */
  isOpen?: boolean;
}

interface Area {
  width: number;
  height: number;
}

/** The area by which the panel rests. A turned device changes the width too, and may tell of it first. */
export function followContainer(base: Area, area: Area) {
  if (area.height === base.height) return base;
  // An area that is not measured yet has no height.
  const isFollowed =
    base.height === 0 ||
    area.width !== base.width ||
    Math.abs(area.height - base.height) <= largestFollowedChange;
  return isFollowed ? area : base;
}

/** How far down the panel lies: on the keyboard while something is typed, else just below the area. */
export function panelOffset(base: number, panelHeight: number, keyboardHeight: number | undefined) {
  return keyboardHeight === undefined ? base : base - keyboardHeight - panelHeight;
}

/** A press on one of the panel's own buttons takes the focus from the field, and must not move the button away. */
export const restingHeight = (next?: number, previous?: number, isOpen = false) =>
  next ?? (isOpen && previous === 0 ? 0 : undefined);

/** A panel that rises with the keyboard and sits right on top of it. */
export function AboveKeyboard({ children, containerStyle, containerHeight, isOpen }: AboveKeyboardProps) {
  const { width } = useSafeAreaFrame();
  const [base, setBase] = useState({ width, height: containerHeight });
  const [panelHeight, setPanelHeight] = useState(0);
  const keyboard = useRef<KeyboardPresence>({ durationMs: 0 });
  const offset = useSharedValue(containerHeight);

  const followed = followContainer(base, { width, height: containerHeight });
  if (followed !== base) setBase(followed);

  const move = useCallback(
    (duration: number) => {
      offset.value = withTiming(panelOffset(base.height, panelHeight, keyboard.current.height), { duration });
    },
    [offset, base.height, panelHeight],
  );
  useKeyboardPresence((presence) => {
    const height = restingHeight(presence.height, keyboard.current.height, isOpen);
    keyboard.current = { ...presence, height };
    move(presence.durationMs);
  });
  useEffect(() => {
    if (isOpen !== false || keyboard.current.height !== 0) return;
    keyboard.current = { durationMs: 0 };
    move(closeMs);
  }, [isOpen, move]);
  useEffect(() => move(0), [move]);

  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
      style={[styles.panel, animatedStyle, containerStyle]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, pointerEvents: 'box-none' },
});
