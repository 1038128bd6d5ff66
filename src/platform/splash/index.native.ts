import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

// Has to be said before the first view is drawn.
preventAutoHideAsync().catch(() => undefined);

export const splash = {
  hide: (): Promise<void> => hideAsync(),
};
