import { keyValueStorage } from '../keyValueStorage';

const KEY = 'isRestarted';

/** Holds until the app has started again. */
export const markRestart = () => keyValueStorage.setItem(KEY, 'true');

export async function takeRestartMark(): Promise<boolean> {
  const isMarked = Boolean(await keyValueStorage.getItem(KEY));
  if (isMarked) await keyValueStorage.removeItem(KEY);
  return isMarked;
}
