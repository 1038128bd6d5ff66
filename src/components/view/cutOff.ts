import type { ViewStyle } from 'react-native';
import { isWeb } from '@/utils/platform';

/** Browsers scroll what is only hidden, to reach a focused control; then what stands at the top would be gone. */
export const cutOff = { overflow: isWeb ? 'clip' : 'hidden' } as ViewStyle;
