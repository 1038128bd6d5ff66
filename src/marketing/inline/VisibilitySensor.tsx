/*
 * Turns measured positions and navigation events into onChange calls with two flags: whether the
 * content is visible, and whether it was seen before in this visit. useWindowPosition supplies the
 * position, isViewable judges it against the viewport, and the seen ref carries the outcome across
 * renders to the focus and blur handlers. In either tracking mode a change of position alone
 * reports nothing.
 */
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { useLatestCallback, View, type ViewportConfig, ViewportContext } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { isViewable, type SensorPosition } from './isViewable';
import { useWindowPosition } from './useWindowPosition';

export interface VisibilitySensorProps extends ViewportConfig {
  onChange(isVisible: boolean, wasSeenBefore: boolean): void;
  onPositionChange?(position: SensorPosition): void;
  /** How many percent of its height must be in view. */
  viewabilityPercentageThreshold?: number;
  /** Counts as seen when it mounts, wherever it stands. */
  onMountAdTracking?: boolean;
  /** Counts as seen each time that its screen comes to the front, wherever it stands. */
  onFocusAdTracking?: boolean;
  children?: ReactNode;
}

/** Reports when its content comes into view and leaves it. Coming back to the screen counts anew. */
export function VisibilitySensor({
  onChange,
  onPositionChange,
  bufferTop,
  bufferBottom,
  viewabilityPercentageThreshold = 99,
  onMountAdTracking = false,
  onFocusAdTracking = false,
  children,
}: VisibilitySensorProps) {
  const viewport = useContext(ViewportContext);
  const navigation = useSafeNavigation();
  const { view, position, onLayout } = useWindowPosition(onPositionChange);
  const isInView =
    position && isViewable(position, viewport, { bufferTop, bufferBottom }, viewabilityPercentageThreshold);
  // A ref, because the handlers need the newest values at once and a change here need not draw
  // anything.
  const seen = useRef({ isVisible: false, hasBeenVisible: false, isFocusCounted: false });

  // The effect at mount and the focus event can both come here for one visit. isFocusCounted lets
  // the first through, and blur resets it.
  const countFocus = useLatestCallback(() => {
    if (seen.current.isFocusCounted) return;
    Object.assign(seen.current, { isVisible: true, isFocusCounted: true });
    onChange(true, false);
  });
  const handleFocus = useLatestCallback(() => {
    if (onFocusAdTracking) return countFocus();
    // A new visit begins: content still in view is reported as a fresh impression, and content out
    // of view can earn its first one later.
    seen.current.hasBeenVisible = seen.current.isVisible;
    onChange(seen.current.isVisible, false);
  });
  const handleBlur = useLatestCallback(() => {
    if (onFocusAdTracking) Object.assign(seen.current, { isVisible: false, isFocusCounted: false });
  });
  const handleView = useLatestCallback((isVisible: boolean) => {
    const { hasBeenVisible } = seen.current;
    // Set after the old value was read, so the first sight reports false as its second flag and
    // later ones true.
    seen.current.hasBeenVisible ||= isVisible;
    if (onFocusAdTracking) return;
    seen.current.isVisible = isVisible;
    if (!onMountAdTracking) onChange(isVisible, hasBeenVisible);
  });

  useEffect(() => {
    // Undefined means not measured yet, which must not be reported as out of view.
    if (isInView !== undefined) handleView(isInView);
  }, [isInView, handleView]);
  // Depends on onChange, so a caller that passes a new function on a later render gets another
  // report.
  useEffect(() => {
    if (!onMountAdTracking) return;
    seen.current.isVisible = true;
    onChange(true, false);
  }, [onMountAdTracking, onChange]);
  useEffect(() => {
    if (onFocusAdTracking && navigation.isFocused()) countFocus();
    const stops = [navigation.addListener('focus', handleFocus), navigation.addListener('blur', handleBlur)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, onFocusAdTracking, countFocus, handleFocus, handleBlur]);

  return (
    <View.Column setRef={view} onLayout={onLayout} collapsable={false}>
      {children}
    </View.Column>
  );
}
