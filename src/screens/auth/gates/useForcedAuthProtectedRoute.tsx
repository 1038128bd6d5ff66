import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, Suspense, useEffect, useLayoutEffect } from 'react';
import { type ScreenMode, ScreenModeContext } from '@/components/hooks';
import { lazyComponent } from '@/components/lazyComponent';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { hasCamperType } from '../exits/isOnboarded';

const ForcedFlow = lazyComponent(() => import('../forced/ForcedAuthActionsStack'), 'ForcedAuthActionsStack');

interface GateParams {
  screenMode?: ScreenMode;
  /** The marketing page to open once the gate is passed. */
  orvoPageID?: string;
}

interface ForcedRouteOptions {
  setHeader?: boolean;
  /** The screen of the forced flow to start at. */
  startScreen?: string;
}

/**
 * Guards the pages of the start screen that demand an account with a camper type. Whoever has both goes on to the
 * page that the route names, else to the tabs.
 */
export function useForcedAuthProtectedRoute(element: ReactNode, options: ForcedRouteOptions = {}): ReactNode {
  const { setHeader = false, startScreen } = options;
  const navigation = useNavigation();
  const { screenMode = 'screen', orvoPageID } = (useRoute().params ?? {}) as GateParams;
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const user = useAppSelector(selectCurrentUser);
  const isAllowed = isAuthenticated && hasCamperType(user);

  useLayoutEffect(() => {
    if (setHeader) navigation.setOptions({ headerShown: isAllowed });
  }, [navigation, setHeader, isAllowed]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each passage; opening the page changes the parameters
  useEffect(() => {
    if (!isAllowed) return;
    navigation.dispatch(
      orvoPageID
        ? CommonActions.replaceParams({ pageID: orvoPageID, source: startScreen })
        : CommonActions.navigate('Root'),
    );
  }, [navigation, isAllowed]);

  if (isAllowed) return element;
  return (
    <ScreenModeContext value={screenMode}>
      <Suspense>
        <ForcedFlow initialRouteName={startScreen} />
      </Suspense>
    </ScreenModeContext>
  );
}
