import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const orientation = {
  lockPortrait: (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP),
};
