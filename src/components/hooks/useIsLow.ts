import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scaleParser } from '../theme';

/** Whether a phone lies on its side: what stands one below the other elsewhere then stands side by side. */
export const useIsLow = () => useSafeAreaFrame().height < scaleParser('400@vs');
