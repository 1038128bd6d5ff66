import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';

/** Opens the form for a new place, after sign-in. */
export function useNavigateToAddEditLocation(referralScreen?: string) {
  const navigation = useSafeNavigation();
  return useAuthProtectedCallback((_request: { mode: 'add' }) => navigation.navigate('AddEditLocation'), {
    resumeAfterAuth: true,
    screenModeOverride: 'screen',
    referralScreen,
  });
}
