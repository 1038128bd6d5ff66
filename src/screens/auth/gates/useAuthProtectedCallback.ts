import { CommonActions, NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { useBottomSheet } from '@/components/bottomSheet';
import type { ScreenMode } from '@/components/hooks';
import { useSafeNavigation, useSafeRoute } from '@/navigation/useSafeNavigation';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { isOnboarded } from '../exits/isOnboarded';

export interface ProtectedCallbackOptions {
  /** Runs the call that opened the sign-in flow as soon as the user may make it. */
  resumeAfterAuth?: boolean;
  screenModeOverride?: ScreenMode;
  /** The screen to return to before the action runs. */
  referralScreen?: string;
  /** The action may run again without leaving the screen. */
  resetAfterRun?: boolean;
}

interface Call<Args> {
  routeName?: string;
  args?: Args;
  isPending?: boolean;
  hasRun?: boolean;
}

const flowDelayMs = 300;

/** Guards an action: who is signed out is sent through the sign-in flow first. */
export function useAuthProtectedCallback<Args extends unknown[]>(
  action: ((...args: Args) => unknown) | undefined,
  options: ProtectedCallbackOptions = {},
) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const user = useAppSelector(selectCurrentUser);
  const bypassesOnboarding = useAppSelector(selectBypassOnboardingRequirement);
  const isAllowed = isAuthenticated && isOnboarded(user, bypassesOnboarding);
  const navigation = useSafeNavigation();
  const route = useSafeRoute();
  const call = useRef<Call<Args>>({});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const latest = useRef({ action, options, isAllowed, navigation, route });
  useLayoutEffect(() => {
    latest.current = { action, options, isAllowed, navigation, route };
  });

  const run = useCallback((...args: Args) => {
    const { action, options, isAllowed, navigation, route } = latest.current;
    const { screenModeOverride, referralScreen, resetAfterRun } = options;
    if (!isAllowed) {
      if (call.current.isPending) return;
      call.current = { ...call.current, isPending: true, routeName: route?.name, args };
      const params = { screenModeOverride, referralScreen, entryMethod: 'useAuthProtectedCallback' } as const;
      timer.current = setTimeout(() => navigation.navigate('AuthActions', params), flowDelayMs);
      return;
    }
    if (!action || call.current.hasRun) return;
    // Back to the open screen with its parameters, also where the route would open anew.
    if (referralScreen)
      navigation.dispatch(CommonActions.navigate(referralScreen, undefined, { merge: true, pop: true }));
    call.current.hasRun = true;
    action(...args);
    if (resetAfterRun) call.current = {};
  }, []);

  const screen = useContext(NavigationContext);
  const { isPresented } = useBottomSheet();
  const forget = useCallback(() => {
    call.current = {};
  }, []);
  useEffect(() => screen?.addListener('focus', forget), [screen, forget]);
  useEffect(() => {
    if (isPresented) forget();
  }, [isPresented, forget]);
  useEffect(() => () => clearTimeout(timer.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes may let the remembered call through
  useEffect(() => {
    const { routeName, args } = call.current;
    if (options.resumeAfterAuth && args && routeName === route?.name) run(...args);
  }, [options.resumeAfterAuth, isAuthenticated, isAllowed, route?.name, route?.params, run]);

  return run;
}
