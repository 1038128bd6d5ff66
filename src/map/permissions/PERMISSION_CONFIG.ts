import type { PermissionKind } from '@/platform/permissions';
import { isAndroid } from '@/utils/platform';
import rationales from './rationales.json';

interface PermissionConfig {
  /** The permission to ask the system for; nothing where the system needs none. */
  permissionString?: PermissionKind;
  /** Why the app asks. iOS shows the message in its own question. */
  rationale: { title: string; message: string };
  /** Explains a refusal; without it a refusal is left alone. */
  blockedMessage: string;
}

export const PERMISSION_CONFIG: Record<PermissionKind, PermissionConfig> = {
  location: {
    permissionString: 'location',
    rationale: rationales.location,
    blockedMessage: 'To use location services, you must grant location permissions in settings',
  },
  camera: {
    permissionString: 'camera',
    rationale: rationales.camera,
    blockedMessage: 'If you would like to use your camera, allow The Quarvel to access your camera',
  },
  microphone: {
    permissionString: 'microphone',
    rationale: rationales.microphone,
    blockedMessage: 'If you would like to take a video, allow The Quarvel to access your microphone',
  },
  media: {
    // Android's photo picker gives the app only what the user picks.
    permissionString: isAndroid ? undefined : 'media',
    rationale: rationales.media,
    blockedMessage: 'If you would like to add saved media, allow the Quarvel to access your photos.',
  },
  notification: {
    permissionString: 'notification',
    rationale: rationales.notification,
    blockedMessage: '',
  },
};
