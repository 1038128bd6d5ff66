import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { locationAddEditMode } from '@/utils/campgrounds';

type Request = { mode: 'add' } | { mode: 'edit'; location: Parameters<typeof locationAddEditMode>[0] };

/** Opens the form for a new place, or for changes to one, after sign-in. */
export function useNavigateToAddEditLocation(referralScreen?: string) {
  const navigation = useSafeNavigation();
  const open = (request: Request) => {
    if (request.mode === 'add') return navigation.navigate('AddEditLocation');
    const { location } = request;
    const params = { mode: locationAddEditMode(location), location, edit: true };
    navigation.navigate('AddEditLocation', { screen: 'SuggestAnEdit', params });
  };
  return useAuthProtectedCallback(open, {
    resumeAfterAuth: true,
    screenModeOverride: 'screen',
    referralScreen,
  });
}
