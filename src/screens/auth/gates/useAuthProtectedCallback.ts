import { CommonActions, NavigationContext } from '@react-navigation/native';
import { type ContextType, useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { useBottomSheet } from '@/components/bottomSheet';
import type { ScreenMode } from '@/components/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { useSafeNavigation, useSafeRoute } from '@/navigation/useSafeNavigation';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector, useAppStore } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import type { RootState } from '@/store/types';
import { selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { isOnboarded } from '../exits/isOnboarded';
import { decideCall, type GateEvent, type GateMemory } from './callbackGate';

export interface ProtectedCallbackOptions {
  /** Runs the call that opened the sign-in flow as soon as the user may make it. */
  resumeAfterAuth?: boolean;
  screenModeOverride?: ScreenMode;
  /** The screen to return to before the action runs. */
  referralScreen?: string;
  /** The action may run again without leaving the screen. */
  resetAfterRun?: boolean;
}

const flowDelayMs = 300;

type Screen = ContextType<typeof NavigationContext>;

const getSurroundings = (screen: Screen): NonNullable<Screen>[] =>
  screen ? [screen, ...getSurroundings(screen.getParent())] : [];

const selectIsAllowed = (state: RootState) =>
  selectIsAuthenticated(state) &&
  isOnboarded(selectCurrentUser(state), selectBypassOnboardingRequirement(state));

/** Guards an action: who is signed out is sent through the sign-in flow first. */
export function useAuthProtectedCallback<Args extends unknown[]>(
  action: ((...args: Args) => unknown) | undefined,
  options: ProtectedCallbackOptions = {},
) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAllowed = useAppSelector(selectIsAllowed);
  const { getState } = useAppStore();
  const navigation = useSafeNavigation();
  const route = useSafeRoute();
  const memory = useRef<GateMemory<Args>>({});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const latest = useRef({ action, options, navigation, route });
  useLayoutEffect(() => {
    latest.current = { action, options, navigation, route };
  });

  const tell = useCallback(
    (event: GateEvent<Args>) => {
      const { action, options, navigation, route } = latest.current;
      const { screenModeOverride, referralScreen } = options;
      const isAllowed = selectIsAllowed(getState());
      const situation = { ...options, isAllowed, hasAction: Boolean(action), routeName: route?.name };
      const decision = decideCall(memory.current, event, situation);
      memory.current = decision.memory;

      if (decision.opensFlow) {
        const params = {
          screenModeOverride,
          referralScreen,
          entryMethod: 'useAuthProtectedCallback',
        } as const;
        timer.current = setTimeout(() => navigation.navigate('AuthActions', params), flowDelayMs);
      }
      const args = decision.run;
      if (!args) return;
      // Going to the screen that is in front would draw all of it again.
      const isThere = NavigationService.getCurrentRoute()?.name === referralScreen;
      if (!referralScreen || isThere) return void action?.(...args);
      // Back to the open screen with its parameters, also where the route would open anew.
      navigation.dispatch(CommonActions.navigate(referralScreen, undefined, { merge: true, pop: true }));
      // A browser has to see the flow go first: its way back would else lead through it.
      if (event.type === 'resume') setTimeout(() => action?.(...args), 0);
      else action?.(...args);
    },
    [getState],
  );

  const screen = useContext(NavigationContext);
  const { isPresented } = useBottomSheet();
  useEffect(() => {
    // The sign-in flow may close before this component hears of the user who has just signed in.
    const forget = () => {
      tell({ type: 'resume' });
      tell({ type: 'forget' });
    };
    // The Add tab is no screen that could come into focus, but the tabs around it do.
    const stops = getSurroundings(screen).map((around) => around.addListener('focus', forget));
    return () => {
      for (const stop of stops) stop();
    };
  }, [screen, tell]);
  useEffect(() => {
    if (isPresented) tell({ type: 'forget' });
  }, [isPresented, tell]);
  useEffect(() => () => clearTimeout(timer.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes may let the remembered call through
  useEffect(
    () => tell({ type: 'resume' }),
    [options.resumeAfterAuth, isAuthenticated, isAllowed, route?.name, route?.params, tell],
  );

  return useCallback((...args: Args) => tell({ type: 'call', args }), [tell]);
}
