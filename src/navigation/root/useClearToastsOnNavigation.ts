import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { useToast } from '../toast/ToastProvider';

/** A toast belongs to the screen it rose on. */
export function useClearToastsOnNavigation(
  container: RefObject<NavigationContainerRef<ParamListBase> | null>,
) {
  const { toasts, clearToast } = useToast();
  const isShown = toasts.length > 0;
  useEffect(
    () => (isShown ? container.current?.addListener('state', clearToast) : undefined),
    [container, isShown, clearToast],
  );
}
