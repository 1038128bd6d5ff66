import { type ReactNode, useMemo } from 'react';
import { SafeAreaFrameContext, useSafeAreaFrame } from 'react-native-safe-area-context';
import { readableColumn } from '../theme';

/** How wide content is here, and what is left of the screen at each side of it. */
export function useColumn() {
  const frame = useSafeAreaFrame();
  const width = Math.min(frame.width, readableColumn.maxWidth);
  return { width, margin: (frame.width - width) / 2 };
}

/** Much is as wide as the screen. Inside a column, or a part of one, it finds this width instead. */
export function FrameWidth({ width, children }: { width: number; children?: ReactNode }) {
  const frame = useSafeAreaFrame();
  const inner = useMemo(() => ({ ...frame, width }), [frame, width]);
  return <SafeAreaFrameContext value={inner}>{children}</SafeAreaFrameContext>;
}
