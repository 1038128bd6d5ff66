import { useNavigation } from '@react-navigation/native';
import { type ReactNode, Suspense, useContext, useLayoutEffect } from 'react';
import type { ScreenMode } from '@/components/hooks';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { selectActiveScreen, selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { AuthActionContext } from '../AuthActionContext';
import { isOnboarded } from '../exits/isOnboarded';
import { LazySignInFlow } from './signInFlow';

export interface ProtectedRouteOptions {
  screenMode?: ScreenMode;
  /** The gate shows the protected screen's header with the screen and hides it with the flow. */
  setHeader?: boolean;
  referralScreen?: string;
  /** Being signed in is enough. */
  onlyCheckAuth?: boolean;
}

/** `return useAuthProtectedRoute(<Page />)`: the sign-in flow in the page's place until the user may see it. */
export function useAuthProtectedRoute(element: ReactNode, options: ProtectedRouteOptions = {}): ReactNode {
  const { screenMode, setHeader = false, referralScreen, onlyCheckAuth } = options;
  const navigation = useNavigation();
  const { isModal } = useContext(AuthActionContext);
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const user = useAppSelector(selectCurrentUser);
  const bypassesOnboarding = useAppSelector(selectBypassOnboardingRequirement);
  const isAllowed = isAuthenticated && (Boolean(onlyCheckAuth) || isOnboarded(user, bypassesOnboarding));

  const activeScreen = useAppSelector(selectActiveScreen);
  const isOnboarding = activeScreen === 'CamperType' || activeScreen === 'AccountConfirmation';
  const headerShown = isAllowed && (!isOnboarding || Boolean(isModal));
  useLayoutEffect(() => {
    if (setHeader) navigation.setOptions({ headerShown });
  }, [navigation, setHeader, headerShown]);

  if (isAllowed) return element;
  return (
    <Suspense>
      <LazySignInFlow
        screenMode={screenMode}
        referralScreen={referralScreen}
        onlyCheckAuth={onlyCheckAuth}
        entryMethod="useAuthProtectedRoute"
      />
    </Suspense>
  );
}
