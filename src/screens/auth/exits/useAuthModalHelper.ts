import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { isOnboarded } from './isOnboarded';

/** For a screen that opens the sign-in sheet: whoever joins there is welcomed full screen once the sheet has closed. */
export function useAuthModalHelper(referralScreen: string) {
  const { navigate } = useNavigation<{ navigate(name: string, params: object): void }>();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const user = useAppSelector(selectCurrentUser);
  const bypassesOnboarding = useAppSelector(selectBypassOnboardingRequirement);
  const isNewcomer = isAuthenticated && !isOnboarded(user, bypassesOnboarding);
  const wasAuthenticated = useRef(isAuthenticated);

  useEffect(() => {
    if (wasAuthenticated.current || !isNewcomer) {
      wasAuthenticated.current = isAuthenticated;
      return;
    }
    const timer = setTimeout(() => {
      wasAuthenticated.current = true;
      navigate('AuthActions', { screen: 'AccountConfirmation', params: { referralScreen } });
    }, 0);
    return () => clearTimeout(timer);
  }, [navigate, isAuthenticated, isNewcomer, referralScreen]);
}
