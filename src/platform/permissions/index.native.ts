import { Camera } from 'expo-camera';
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import { isAndroid } from '@/utils/platform';
import type { PermissionKind, PermissionStatus, Permissions } from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  status: string;
  accessPrivileges?: 'all' | 'limited' | 'none';
}

const sdks: Record<PermissionKind, { get: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  location: { get: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
  camera: { get: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: {
    get: Camera.getMicrophonePermissionsAsync,
    request: Camera.requestMicrophonePermissionsAsync,
  },
  media: {
    get: () => getMediaLibraryPermissionsAsync(),
    request: () => requestMediaLibraryPermissionsAsync(),
  },
  notification: {
    get: Notifications.getPermissionsAsync,
    request: () =>
      Notifications.requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
  },
};

function toStatus(answer: Answer): PermissionStatus {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

export const permissions: Permissions = {
  check: async (kind) => toStatus(await sdks[kind].get()),
  async request(kind, explain) {
    if (isAndroid && explain) {
      const { status, canAskAgain } = await sdks[kind].get();
      const wasRefusedOnce = status === 'denied' && canAskAgain;
      if (wasRefusedOnce && !(await explain())) return 'denied';
    }
    return toStatus(await sdks[kind].request());
  },
  asksForNotifications: !isAndroid || Number(Platform.Version) >= 33,
  async getNotificationSettings() {
    const answer = await Notifications.getPermissionsAsync();
    const { ios, granted } = answer;
    return {
      status: toStatus(answer),
      alert: ios ? ios.allowsAlert === true : granted,
      badge: ios ? ios.allowsBadge === true : granted,
      sound: ios ? ios.allowsSound === true : granted,
    };
  },
  openSettings: () => Linking.openSettings(),
};

export type { NotificationSettings, PermissionKind, PermissionStatus, Permissions } from './types';
