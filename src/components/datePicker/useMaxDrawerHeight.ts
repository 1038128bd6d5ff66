import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useInsetsPadding, useIsLow } from '@/components/hooks';

/** The room that a drawer has below the header of its screen; on a phone on its side it covers the header. */
export function useMaxDrawerHeight(): number {
  const { height } = useSafeAreaFrame();
  const { header, top } = useInsetsPadding();
  return height - (useIsLow() ? top : header);
}
