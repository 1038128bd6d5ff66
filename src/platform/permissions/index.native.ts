import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  openSettings,
  PERMISSIONS,
  type Permission,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import { isAndroid } from '@/utils/platform';
import { shareRuns } from '@/utils/shareRuns';
import type { PermissionKind, PermissionStatus, Permissions } from './types';

const { ANDROID, IOS } = PERMISSIONS;

// Who allows the exact location allows the approximate one too.
const names: Record<Exclude<PermissionKind, 'notification'>, Permission> = {
  location: isAndroid ? ANDROID.ACCESS_COARSE_LOCATION : IOS.LOCATION_WHEN_IN_USE,
  camera: isAndroid ? ANDROID.CAMERA : IOS.CAMERA,
  microphone: isAndroid ? ANDROID.RECORD_AUDIO : IOS.MICROPHONE,
  media: isAndroid ? ANDROID.READ_MEDIA_IMAGES : IOS.PHOTO_LIBRARY,
};

/** Android asks nobody for the exact location alone: an app has to leave the choice to the user. */
async function requestAndroidLocation() {
  const answers = await requestMultiple([ANDROID.ACCESS_FINE_LOCATION, names.location]);
  return answers[names.location];
}

async function ask(kind: PermissionKind, explain?: () => Promise<boolean>): Promise<PermissionStatus> {
  if (kind === 'notification')
    return (await requestNotifications(['alert', 'badge', 'sound'], explain)).status;
  return kind === 'location' && isAndroid ? requestAndroidLocation() : request(names[kind], explain);
}

const shareAnswer = shareRuns<PermissionKind, PermissionStatus>();

export const permissions: Permissions = {
  check: async (kind) => (kind === 'notification' ? (await checkNotifications()).status : check(names[kind])),
  // While a question is open, Android answers the next one at once, as if the user had refused.
  request: (kind, explain) => shareAnswer(kind, () => ask(kind, explain)),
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
