import { type Ref, useImperativeHandle } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ScrollView, type ScrollViewProps } from './ScrollView';
import { useViewport } from './useViewport';
import { type ViewportConfig, ViewportContext } from './ViewportContext';
import type { ViewportHandle } from './ViewportProvider';

export interface ViewportScrollViewProps extends ScrollViewProps {
  viewportConfig?: ViewportConfig;
  /** Off where the screen reports the offsets itself, because `onScroll` runs outside the app's own thread. */
  autoRegisterScroll?: boolean;
  ref?: Ref<ViewportHandle>;
}

/** A scroll view that tells what is inside it which part of it can be seen. */
export function ViewportScrollView({
  viewportConfig,
  autoRegisterScroll = true,
  ref,
  onScroll,
  onLayout,
  ...props
}: ViewportScrollViewProps) {
  const viewport = useViewport(viewportConfig);
  const { registerScroll, registerLayout } = viewport;
  useImperativeHandle(ref, () => ({ registerScroll, registerLayout }), [registerScroll, registerLayout]);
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
      <ScrollView
        {...props}
        onScroll={autoRegisterScroll ? handleScroll : onScroll}
        onLayout={handleLayout}
      />
    </ViewportContext>
  );
}
