import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { DeviceService } from '@/services/DeviceService';

const isTablet = DeviceService.isTablet();

export function useIsHorizontalTablet(): boolean {
  const { width, height } = useSafeAreaFrame();
  return isTablet && width > height;
}
