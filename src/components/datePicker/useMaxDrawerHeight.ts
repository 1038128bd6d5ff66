import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useInsetsPadding } from '@/components/hooks';

/** The room that a drawer has below the header of its screen. */
export function useMaxDrawerHeight(): number {
  const { height } = useSafeAreaFrame();
  return height - useInsetsPadding().header;
}
