import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

export function useComponentDimensions(callback?: (layout: LayoutRectangle) => void) {
  const [layout, setLayout] = useState<LayoutRectangle>({ height: 0, width: 0, x: 0, y: 0 });
  const onLayout = useCallback(
    (event: LayoutChangeEvent) => {
      setLayout(event.nativeEvent.layout);
      callback?.(event.nativeEvent.layout);
    },
    [callback],
  );
  return [layout, onLayout] as const;
}
