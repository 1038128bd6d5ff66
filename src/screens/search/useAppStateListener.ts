import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface Callbacks {
  onChange?(state: AppStateStatus): void;
  onForeground?(): void;
  onBackground?(): void;
}

/** System dialogs make an app inactive; only the way through the background counts as leaving it. */
export function useAppStateListener({ onChange, onForeground, onBackground }: Callbacks) {
  const previous = useRef<AppStateStatus>(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && previous.current?.includes('background')) onForeground?.();
      else if (previous.current === 'active' && next.includes('background')) onBackground?.();
      onChange?.(next);
      previous.current = next;
    });
    return () => subscription.remove();
  }, [onChange, onForeground, onBackground]);
}
