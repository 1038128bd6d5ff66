import { type PropsWithChildren, useLayoutEffect } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { updateSafeAreaFrame } from '@/components/theme';

export function SafeAreaFrameBridge({ children }: PropsWithChildren) {
  const frame = useSafeAreaFrame();
  useLayoutEffect(() => updateSafeAreaFrame(frame), [frame]);
  return children;
}
