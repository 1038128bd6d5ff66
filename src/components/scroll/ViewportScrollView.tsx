import { useCallback, useMemo, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, type ScrollViewProps } from './ScrollView';
import { type ViewportConfig, ViewportContext } from './ViewportContext';

export interface ViewportScrollViewProps extends ScrollViewProps {
  viewportConfig?: ViewportConfig;
}

const noConfig: ViewportConfig = {};

/** A scroll view that tells what is inside it which part of it can be seen. */
export function ViewportScrollView({
  viewportConfig = noConfig,
  onScroll,
  onLayout,
  ...props
}: ViewportScrollViewProps) {
  const [scrollY, registerScroll] = useState(0);
  const [layout, setLayout] = useState({ y: 0, height: 0 });
  const registerLayout = useCallback(
    ({ y, height }: { y: number; height: number }) => setLayout({ y, height }),
    [],
  );
  const viewport = useMemo(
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
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    registerScroll(event.nativeEvent.contentOffset.y);
    onScroll?.(event);
  };
  const handleLayout = (event: LayoutChangeEvent) => {
    registerLayout(event.nativeEvent.layout);
    onLayout?.(event);
  };
  return (
    <ViewportContext value={viewport}>
      <ScrollView {...props} onScroll={handleScroll} onLayout={handleLayout} />
    </ViewportContext>
  );
}
