import { DeviceService } from '@/services/DeviceService';
import { isAndroid } from '@/utils/platform';

/** The data fields that every call to the messaging service carries. */
export const buildParamsWithUserIdentity = (
  email: string,
  userId: string | null | undefined,
  extra: object = {},
): Record<string, unknown> => ({
  email,
  userId,
  preferUserId: false,
  operatingSystem: isAndroid ? 'android' : 'ios',
  systemVersion: DeviceService.getSystemVersion(),
  ip: DeviceService.getDeviceIp(),
  deviceId: DeviceService.getUniqueID(),
  platform: 'mobile',
  appVersion: DeviceService.getVersion(),
  device: DeviceService.getDeviceID(),
  createdTime: Date.now(),
  ...extra,
});
