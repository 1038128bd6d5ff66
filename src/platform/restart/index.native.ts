import { reloadAppAsync } from 'expo';

export function restartApp(): void {
  reloadAppAsync('Restarted by the user').catch(() => undefined);
}
