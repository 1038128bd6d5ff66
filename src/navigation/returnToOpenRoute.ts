import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { NavigationService } from './NavigationService';
import type { RouteName, RouteParams } from './RouteParams';

type State = NavigationState | { routes: NavigationState['routes']; index?: number; key?: undefined };

interface OpenRoute {
  key: string;
  stackKey?: string;
  /** The screens that lie above it, by the stack they are in. */
  above: { stackKey?: string; count: number }[];
}

/** The topmost open route of a name: in front of the user, or beneath what is. */
function findOpenRoute(state: State | undefined, name: string): OpenRoute | undefined {
  if (!state) return undefined;
  const { routes, index: top = routes.length - 1, key: stackKey } = state;
  const bottom = 'type' in state && state.type === 'stack' ? 0 : top;
  for (let index = top; index >= bottom; index--) {
    const { name: ownName, key, state: inner } = routes[index];
    const found =
      findOpenRoute(inner as State | undefined, name) ??
      (ownName === name ? { key: key as string, stackKey, above: [] } : undefined);
    if (!found) continue;
    return index === top ? found : { ...found, above: [...found.above, { stackKey, count: top - index }] };
  }
  return undefined;
}

/** Adds to the parameters of an open route without going there. */
export function setOpenRouteParams<Name extends RouteName>(name: Name, params: Partial<RouteParams[Name]>) {
  const route = findOpenRoute(NavigationService.getState(), name);
  if (!route) return undefined;
  NavigationService.dispatch({
    ...CommonActions.setParams(params),
    source: route.key,
    target: route.stackKey,
  });
  return route;
}

/**
 * Goes back to an open screen that lies in another navigator, such as a tab's stack beneath a page above the tabs, and
 * adds to its parameters. Navigating by name would take any screen of that name, or open a second one.
 */
export function returnToOpenRoute<Name extends RouteName>(
  name: Name,
  params: Partial<RouteParams[Name]>,
): boolean {
  // First the parameters, so that the screen finds them when it comes to the front.
  const route = setOpenRouteParams(name, params);
  if (!route) return false;
  for (const { stackKey, count } of route.above)
    NavigationService.dispatch({ ...StackActions.pop(count), target: stackKey });
  return true;
}
