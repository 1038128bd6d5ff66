import { useContext, useEffect, useReducer, useRef, useState } from 'react';
import { useLatestCallback, ViewportContext, type ViewRef } from '@/components';
import type { SensorPosition } from './isViewable';

/** Measures a view anew whenever it may have moved. */
export function useWindowPosition(onMeasured?: (position: SensorPosition) => void) {
  const view = useRef<ViewRef>(null);
  const [position, setPosition] = useState<SensorPosition>();
  // What is inside often gets its size later.
  const [layouts, onLayout] = useReducer((count: number) => count + 1, 0);
  const { scrollY, viewportTop, viewportHeight } = useContext(ViewportContext);
  const store = useLatestCallback((next: SensorPosition) => {
    setPosition((last) => (last?.y === next.y && last.height === next.height ? last : next));
    onMeasured?.(next);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may move the view
  useEffect(() => {
    let isCurrent = true;
    const timer = setTimeout(() =>
      view.current?.measureInWindow((_x, y, _width, height) => {
        if (isCurrent) store({ y, height });
      }),
    );
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [scrollY, viewportTop, viewportHeight, layouts, store]);

  return { view, position, onLayout };
}
