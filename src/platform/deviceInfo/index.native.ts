import Info from 'react-native-device-info';
import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  getUniqueId: Info.getUniqueIdSync,
  getBuildNumber: Info.getBuildNumber,
  getApplicationId: Info.getBundleId,
  getDeviceId: Info.getDeviceId,
  getSystemVersion: Info.getSystemVersion,
  getReadableVersion: Info.getReadableVersion,
  isTablet: Info.isTablet,
  hasNotch: Info.hasNotch,
  getIpAddress: Info.getIpAddress,
  getManufacturer: Info.getManufacturer,
  getDeviceName: Info.getDeviceName,
  isEmulator: Info.isEmulator,
};
