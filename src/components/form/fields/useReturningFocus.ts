import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { isWeb } from '@/utils/platform';

/** In the browser, gives the keyboard's focus back to the control that opened a screen. Call the result before. */
export function useReturningFocus() {
  const opener = useRef<HTMLElement>(null);
  useFocusEffect(
    useCallback(() => {
      opener.current?.focus({ preventScroll: true });
      opener.current = null;
    }, []),
  );
  return useCallback(() => {
    if (isWeb) opener.current = document.activeElement as HTMLElement | null;
  }, []);
}
