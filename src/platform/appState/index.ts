import { AppState, type AppStateStatus } from 'react-native';
import { isWeb } from '@/utils/platform';

type Unsubscribe = () => void;

export const appState = {
  getCurrent: (): AppStateStatus => AppState.currentState,
  addChangeListener(listener: (state: AppStateStatus) => void): Unsubscribe {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription?.remove();
  },
  addMemoryWarningListener(listener: () => void): Unsubscribe {
    // Browsers send no such warning.
    if (isWeb) return () => undefined;
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};

export type { AppStateStatus };
