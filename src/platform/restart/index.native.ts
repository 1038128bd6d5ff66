import { reloadAppAsync } from 'expo';
import { markRestart } from './restartMark';

/** At the first screen: the link that first opened the app may lead to what failed. */
export async function restartApp(): Promise<void> {
  await markRestart().catch(() => undefined);
  await reloadAppAsync('Restarted by the user').catch(() => undefined);
}
