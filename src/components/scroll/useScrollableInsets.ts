import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useInsets } from '../hooks';

export type TopInset = 'none' | 'top' | 'header';
export type BottomInset = 'none' | 'bottom';

/** Pads scrolled content for what lies over the edges of the screen. */
export function useScrollableInsets(
  topInset: TopInset,
  bottomInset: BottomInset,
  style?: StyleProp<ViewStyle>,
): StyleProp<ViewStyle> {
  const { top, bottom, header } = useInsets();
  return useMemo(
    () => [
      bottomInset === 'bottom' && { paddingBottom: bottom },
      topInset === 'top' && { paddingTop: top },
      topInset === 'header' && { paddingTop: header },
      style,
    ],
    [topInset, bottomInset, style, top, bottom, header],
  );
}
