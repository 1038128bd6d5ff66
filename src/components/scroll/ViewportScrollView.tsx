import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, type ScrollViewProps } from './ScrollView';
import { useViewport } from './useViewport';
import { type ViewportConfig, ViewportContext } from './ViewportContext';

export interface ViewportScrollViewProps extends ScrollViewProps {
  viewportConfig?: ViewportConfig;
}

/** A scroll view that tells what is inside it which part of it can be seen. */
export function ViewportScrollView({
  viewportConfig,
  onScroll,
  onLayout,
  ...props
}: ViewportScrollViewProps) {
  const viewport = useViewport(viewportConfig);
  const { registerScroll, registerLayout } = viewport;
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
