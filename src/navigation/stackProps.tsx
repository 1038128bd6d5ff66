import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import isMatch from 'lodash/isMatch';
import { type ComponentProps, type ReactNode, Suspense } from 'react';
import { LoadingScreen } from './LoadingScreen';
import { opensAnew } from './routes';

type NavigatorProps = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;
type RouterOverride = NonNullable<NavigatorProps['UNSTABLE_router']>;
type Action = {
  type: string;
  payload?: { name?: string; params?: object; path?: string; pop?: boolean; merge?: boolean };
};

interface OpenRoute {
  name: string;
  params?: object;
  state?: { index?: number };
}

/** Whether a route in front shows what is asked for: a second press must not open it twice. */
const isShown = ({ params, state }: OpenRoute, asked: object) =>
  !state?.index && isMatch(params ?? {}, asked);

/**
 * Going to a route that is already open returns to it and adds the new parameters to its old ones;
 * the library by itself would open a second copy. Of routes that open anew it would change the one in front instead.
 */
function adapt(state: { index: number; routes: OpenRoute[] }, action: Action): Action {
  const { name, params, path, pop, merge } = action.payload ?? {};
  if (action.type !== 'NAVIGATE' || name === undefined) return action;
  const front = state.routes[state.index];
  // A page above a modal, as a link opens it, stays below what it opens as a modal itself.
  if (name === 'NativeStack' && front.name !== name) return action;
  if (!opensAnew(name))
    return { ...action, payload: { ...action.payload, pop: pop ?? true, merge: merge ?? true } };
  // Who hands a result back asks for the screen that is there. A link, which has a path, does not.
  const isHandedBack = !path && (pop || merge);
  const isOther = !isHandedBack && front.name === name && params && !isShown(front, params);
  return isOther ? { ...action, type: 'PUSH', payload: { name, params } } : action;
}

const returnToOpenRoute = ((original: ReturnType<RouterOverride>) => ({
  getStateForAction(state: { index: number; routes: OpenRoute[] }, action: Action, options: never) {
    return original.getStateForAction?.(state as never, adapt(state, action) as never, options);
  },
})) as unknown as RouterOverride;

/** What every stack navigator of the app is given. */
export const stackProps = {
  UNSTABLE_router: returnToOpenRoute,
  /** Until a screen's own code is there, it has no header either. */
  screenOptions: { header: () => null },
  /** Screens may be lazy: each waits for its own code. */
  screenLayout: ({ children }: { children: ReactNode }) => (
    <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
  ),
};
