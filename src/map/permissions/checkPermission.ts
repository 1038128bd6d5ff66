import { type PermissionKind, permissions } from '@/platform/permissions';
import { isAndroid } from '@/utils/platform';
import { PERMISSION_CONFIG } from './PERMISSION_CONFIG';

/** Whether the app may use the capability. Asks the user nothing. */
export async function checkPermission(kind: PermissionKind): Promise<boolean> {
  if (kind === 'notification') {
    if (isAndroid) return true;
    const { alert, badge, sound } = await permissions.getNotificationSettings();
    return alert && badge && sound;
  }
  const { permissionString } = PERMISSION_CONFIG[kind];
  return !permissionString || (await permissions.check(permissionString)) === 'granted';
}
