import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { standardsParser, useInsets } from '@/components';

const SHARE_OF_FRAME = 0.35;

/** The band at the top of a place's page: its photos or, without any, the room that the header lies over. */
export function useMediaListDimensions(hasMedia: boolean) {
  const { width, height } = useSafeAreaFrame();
  const { header } = useInsets();
  return { width, height: hasMedia ? height * SHARE_OF_FRAME : header + standardsParser('base', true) };
}
