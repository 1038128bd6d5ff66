import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import { opensAnew } from './routes';

type NavigatorProps = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;
type RouterOverride = NonNullable<NavigatorProps['UNSTABLE_router']>;
type Action = { type: string; payload?: { name?: string; pop?: boolean; merge?: boolean } };

/**
 * Going to a route that is already open returns to it and adds the new parameters to its old ones;
 * the library by itself would open a second copy.
 */
const returnToOpenRoute = ((original: ReturnType<RouterOverride>) => ({
  getStateForAction(state: never, action: Action, options: never) {
    const { name, pop = true, merge = true } = action.payload ?? {};
    const returns = action.type === 'NAVIGATE' && name !== undefined && !opensAnew(name);
    const next = returns ? { ...action, payload: { ...action.payload, pop, merge } } : action;
    return original.getStateForAction?.(state, next as never, options);
  },
})) as unknown as RouterOverride;

/** Screens may be lazy: each waits for its own code on a plain background. */
function ScreenLayout({ children }: { children: ReactNode }) {
  return <Suspense fallback={<View style={{ flex: 1 }} />}>{children}</Suspense>;
}

/** What every stack navigator of the app is given. */
export const stackProps = {
  UNSTABLE_router: returnToOpenRoute,
  screenLayout: ({ children }: { children: ReactNode }) => <ScreenLayout>{children}</ScreenLayout>,
};
