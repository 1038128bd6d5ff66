import { useCallback, useMemo, useState } from 'react';
import type { Viewport, ViewportConfig } from './ViewportContext';

const noConfig: ViewportConfig = {};

/** Keeps what a scroll view tells of its place and offset. */
export function useViewport(viewportConfig = noConfig): Viewport {
  const [scrollY, registerScroll] = useState(0);
  const [layout, setLayout] = useState({ y: 0, height: 0 });
  const registerLayout = useCallback(
    ({ y, height }: { y: number; height: number }) => setLayout({ y, height }),
    [],
  );
  return useMemo(
    () => ({
      scrollY,
      viewportHeight: layout.height,
      viewportTop: layout.y,
      viewportBottom: layout.y + layout.height,
      viewportConfig,
      registerScroll,
      registerLayout,
    }),
    [scrollY, layout, viewportConfig, registerLayout],
  );
}
