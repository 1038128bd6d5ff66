import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { useViewport } from './useViewport';
import { type Viewport, type ViewportConfig, ViewportContext } from './ViewportContext';

export type ViewportHandle = Pick<Viewport, 'registerScroll' | 'registerLayout'>;

interface ViewportProviderProps {
  viewportConfig?: ViewportConfig;
  children: ReactNode;
  ref?: Ref<ViewportHandle>;
}

/** Tells the views inside a list which part of the window the list takes. */
export function ViewportProvider({ viewportConfig, children, ref }: ViewportProviderProps) {
  const viewport = useViewport(viewportConfig);
  const { registerScroll, registerLayout } = viewport;
  useImperativeHandle(ref, () => ({ registerScroll, registerLayout }), [registerScroll, registerLayout]);
  return <ViewportContext value={viewport}>{children}</ViewportContext>;
}
