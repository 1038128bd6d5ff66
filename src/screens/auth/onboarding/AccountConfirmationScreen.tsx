import { useContext, useEffect } from 'react';
import { useDisableAndroidBack, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { selectActiveScreen, selectAuthActionsStackGestureDisabled } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { AuthActionContext } from '../AuthActionContext';
import { useAuthProtectedRoute } from '../gates/useAuthProtectedRoute';
import { Celebration } from './Celebration';

/** Welcomes who has just joined. There is no way back to the forms before it. */
export function AccountConfirmationScreen() {
  const { redirectParams } = useRouteParams<'AccountConfirmation'>();
  const { setRedirectParams } = useContext(AuthActionContext);
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isGestureDisabled = useAppSelector(selectAuthActionsStackGestureDisabled);
  const activeScreen = useAppSelector(selectActiveScreen);
  useDisableAndroidBack(activeScreen === 'AuthActions' || activeScreen === 'AccountConfirmation');

  useEffect(() => {
    if (!isGestureDisabled) dispatch(updateUI({ authActionsStackGestureDisabled: true }));
  }, [dispatch, isGestureDisabled]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: signing in on this screen starts the onboarding anew
  useEffect(() => setRedirectParams?.(redirectParams), [setRedirectParams, redirectParams, isAuthenticated]);

  return useAuthProtectedRoute(
    <View.Column flex={1} alignItems="center" justifyContent="center" backgroundColor="$colors-baseWhite">
      <Celebration />
    </View.Column>,
    { screenMode: 'screen', onlyCheckAuth: true },
  );
}
