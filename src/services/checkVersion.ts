import { DeviceService } from './DeviceService';

const toParts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Whether the app is at least of this version. Only the parts that both versions have are compared. */
export function checkVersion(minimum = ''): boolean {
  const wanted = toParts(minimum);
  for (const [index, part] of toParts(DeviceService.getVersion()).entries()) {
    if (part > wanted[index]) return true;
    if (part < wanted[index]) return false;
  }
  return true;
}
