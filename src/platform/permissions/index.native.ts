import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  openSettings,
  PERMISSIONS,
  type Permission,
  request,
  requestNotifications,
} from 'react-native-permissions';
import { isAndroid } from '@/utils/platform';
import type { PermissionKind, Permissions } from './types';

const { ANDROID, IOS } = PERMISSIONS;

const names: Record<Exclude<PermissionKind, 'notification'>, Permission> = {
  location: isAndroid ? ANDROID.ACCESS_FINE_LOCATION : IOS.LOCATION_WHEN_IN_USE,
  camera: isAndroid ? ANDROID.CAMERA : IOS.CAMERA,
  microphone: isAndroid ? ANDROID.RECORD_AUDIO : IOS.MICROPHONE,
  media: isAndroid ? ANDROID.READ_MEDIA_IMAGES : IOS.PHOTO_LIBRARY,
};

export const permissions: Permissions = {
  check: async (kind) => (kind === 'notification' ? (await checkNotifications()).status : check(names[kind])),
  request: async (kind, explain) =>
    kind === 'notification'
      ? (await requestNotifications(['alert', 'badge', 'sound'], explain)).status
      : request(names[kind], explain),
  asksForNotifications: !isAndroid || Number(Platform.Version) >= 33,
  async getNotificationSettings() {
    const { status, settings } = await checkNotifications();
    // Android has no settings for the parts.
    const isGranted = status === 'granted';
    const { alert = isGranted, badge = isGranted, sound = isGranted } = settings;
    return { status, alert, badge, sound };
  },
  openSettings: () => openSettings(),
};

export type { NotificationSettings, PermissionKind, PermissionStatus, Permissions } from './types';
