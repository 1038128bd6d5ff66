import { useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { clampToPoints, nearestPoint, projectedEnd } from './snapPoints';
import type { DraggableListRef, DrawerProps } from './types';
import { useSnapReport } from './useSnapReport';

const underlayFadeMs = 250;
const resnapDelayMs = 250;
const spring = { stiffness: 357, damping: 46, mass: 1 };

export interface DrawerControls extends DraggableListRef {
  snapIndex: number;
  lastSnap: number;
  /** Offset of the drawer from the top of its container. */
  visibleOffset: SharedValue<number>;
  underlayOpacity: SharedValue<number>;
  drag: SharedValue<number>;
  release(translation: number, velocity: number): void;
  toggle(): void;
}

/** Where the drawer is and how it comes to rest on one of its points. */
export function useDrawer({
  snapPointsFromTop: points,
  initialSnapIndex = points.length - 1,
  onSnappedToPoint,
  translateY,
  listRef,
}: DrawerProps): DrawerControls {
  const [snapIndex, setSnapIndex] = useState(initialSnapIndex);
  const current = useRef({ index: initialSnapIndex, points });
  const offset = useSharedValue(points[initialSnapIndex]);
  const drag = useSharedValue(0);
  const underlayOpacity = useSharedValue(initialSnapIndex === 0 ? 1 : 0);
  const report = useSnapReport(initialSnapIndex, onSnappedToPoint);

  const first = points[0];
  const last = points[points.length - 1];
  const visibleOffset = useDerivedValue(() => clampToPoints(offset.value + drag.value, first, last));
  useAnimatedReaction(
    () => visibleOffset.value,
    (value) => {
      if (translateY) translateY.value = value;
    },
  );

  const settle = useCallback(
    (index: number, velocity = 0) => {
      current.current.index = index;
      setSnapIndex(index);
      report(index);
      offset.value = withSpring(current.current.points[index], { ...spring, velocity });
      underlayOpacity.value = withTiming(index === 0 ? 1 : 0, { duration: underlayFadeMs });
    },
    [offset, underlayOpacity, report],
  );

  const controls = useMemo(() => {
    const snapToPoint = (index: number, force = false) => {
      const isPoint = current.current.points[index] !== undefined;
      if (isPoint && (force || index !== current.current.index)) settle(index);
    };
    const snapToTop = () => snapToPoint(0);
    const snapToBottom = () => snapToPoint(current.current.points.length - 1);
    return {
      snapToPoint,
      snapToTop,
      snapToBottom,
      toggle: () => (current.current.index === 0 ? snapToBottom() : snapToTop()),
      get currentSnapIndex() {
        return current.current.index;
      },
    };
  }, [settle]);
  useImperativeHandle(listRef, () => controls, [controls]);

  const release = useCallback(
    (translation: number, velocity: number) => {
      const { index, points: currentPoints } = current.current;
      offset.value = visibleOffset.value;
      drag.value = 0;
      settle(
        nearestPoint(currentPoints, projectedEnd(currentPoints[index], translation, velocity)),
        velocity,
      );
    },
    [offset, drag, visibleOffset, settle],
  );

  useEffect(() => {
    if (current.current.points === points) return;
    current.current.points = points;
    const timer = setTimeout(() => controls.snapToPoint(current.current.index, true), resnapDelayMs);
    return () => clearTimeout(timer);
  }, [points, controls]);

  return {
    ...controls,
    snapIndex,
    lastSnap: points[snapIndex],
    visibleOffset,
    underlayOpacity,
    drag,
    release,
  };
}
