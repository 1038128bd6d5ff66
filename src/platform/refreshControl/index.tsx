import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { RefreshControlProps } from './types';

/** How far the ring must be pulled out to count. */
const REFRESH_AT = 56;
const FURTHEST = 72;
/** The content follows the finger at half its speed, as on phones. */
const RESISTANCE = 0.5;

/** Pulling a list in a phone's browser: that of the browser would load the whole page anew. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  tintColor,
  style,
  children,
}: RefreshControlProps) {
  const container = useRef<View>(null);
  const refresh = useRef(onRefresh);
  const [pulled, setPulled] = useState(0);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const scroller = (container.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    scroller.style.overscrollBehaviorY = 'contain';
    let startY: number | undefined;
    let distance = 0;
    const begin = ({ touches }: TouchEvent) => {
      startY = touches.length === 1 && scroller.scrollTop <= 0 ? touches[0].clientY : undefined;
      distance = 0;
    };
    const move = ({ touches }: TouchEvent) => {
      if (startY === undefined) return;
      const way = scroller.scrollTop > 0 ? 0 : (touches[0].clientY - startY) * RESISTANCE;
      distance = Math.min(Math.max(way, 0), FURTHEST);
      setPulled(distance);
    };
    const end = ({ type }: TouchEvent) => {
      if (type === 'touchend' && distance >= REFRESH_AT) refresh.current();
      startY = undefined;
      distance = 0;
      setPulled(0);
    };
    const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end };
    const entries = Object.entries(listeners) as [keyof typeof listeners, typeof begin][];
    for (const [name, listener] of entries) scroller.addEventListener(name, listener, { passive: true });
    return () => {
      for (const [name, listener] of entries) scroller.removeEventListener(name, listener);
    };
  }, []);

  const shown = refreshing ? REFRESH_AT : pulled;
  return (
    <View ref={container} style={[styles.container, style]}>
      {children}
      {shown > 0 && (
        <View
          style={[styles.ring, { top: progressViewOffset + shown - REFRESH_AT, opacity: shown / REFRESH_AT }]}
        >
          <View style={styles.disc}>
            <ActivityIndicator
              accessibilityLabel="Refreshing"
              color={tintColor}
              animating={refreshing}
              hidesWhenStopped={false}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  ring: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  disc: {
    marginTop: 8,
    padding: 8,
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
