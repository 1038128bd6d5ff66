import { createContext, type ReactNode, useMemo } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { useComponentDimensions } from '@/components/hooks';

interface BottomActionLayout {
  /** Steps pad their content by the height, so that the bar hides none of it. */
  bottomActionDimensions: LayoutRectangle;
  onBottomActionLayout(event: LayoutChangeEvent): void;
}

export const BottomActionContext = createContext<BottomActionLayout>({
  bottomActionDimensions: { x: 0, y: 0, width: 0, height: 0 },
  onBottomActionLayout: () => undefined,
});

export function BottomActionProvider({ children }: { children: ReactNode }) {
  const [bottomActionDimensions, onBottomActionLayout] = useComponentDimensions();
  const layout = useMemo(
    () => ({ bottomActionDimensions, onBottomActionLayout }),
    [bottomActionDimensions, onBottomActionLayout],
  );
  return <BottomActionContext value={layout}>{children}</BottomActionContext>;
}
