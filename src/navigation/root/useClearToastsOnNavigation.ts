import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { useToast } from '../toast/ToastProvider';

type State = NavigationState | ReturnType<NavigationContainerRef<ParamListBase>['getRootState']>;

/** The keys of the routes in front, from the outermost one inwards. */
function getFrontKeys(state?: State): string[] {
  const route = state?.routes[state.index];
  return route ? [route.key, ...getFrontKeys(route.state as State | undefined)] : [];
}

/** A toast belongs to the screen it rose on. */
export function useClearToastsOnNavigation(
  container: RefObject<NavigationContainerRef<ParamListBase> | null>,
) {
  const { toasts, clearToast } = useToast();
  const isShown = toasts.length > 0;
  useEffect(() => {
    if (!isShown || !container.current) return;
    let front = getFrontKeys(container.current.getRootState());
    return container.current.addListener('state', () => {
      const previous = front;
      front = getFrontKeys(container.current?.getRootState());
      // A page that has only now loaded adds its own screens below the route in front.
      if (!previous.every((key, depth) => key === front[depth])) clearToast();
    });
  }, [container, isShown, clearToast]);
}
