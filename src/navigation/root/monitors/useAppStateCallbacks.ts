import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface Callbacks {
  onChange?(state: AppStateStatus): void;
  onForeground?(): void;
  onBackground?(): void;
}

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

export function useAppStateCallbacks({ onChange, onForeground, onBackground }: Callbacks) {
  const previous = useRef(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && isAway(previous.current)) onForeground?.();
      else if (previous.current === 'active' && isAway(next)) onBackground?.();
      onChange?.(next);
      previous.current = next;
    });
    return () => subscription.remove();
  }, [onChange, onForeground, onBackground]);
}
