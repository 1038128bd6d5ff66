/*
 * Opens the wizard for a new place or an edit, behind a sign-in gate. Adding starts it without
 * params, while editing derives the mode from the place and goes straight to the nested
 * `SuggestAnEdit` screen.
 */
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { locationAddEditMode } from '@/utils/campgrounds';
import type { LocationModel } from './LocationRecord';
import type { LocationMode } from './locationTypeOptions';

/**
 * Told apart by `mode`, so the compiler rejects an edit without its place.
 */
type Request = { mode: 'add' } | { mode: 'edit'; location: LocationModel };

/** Opens the form for a new place, or for changes to one, after sign-in. */
export function useNavigateToAddEditLocation(referralScreen?: string) {
  const navigation = useSafeNavigation();
  const open = (request: Request) => {
    if (request.mode === 'add') return navigation.navigate('AddEditLocation');
    const { location } = request;
    const mode = locationAddEditMode(location) as LocationMode;
    const params = { mode, location, edit: true } as const;
    navigation.navigate('AddEditLocation', { screen: 'SuggestAnEdit', params });
  };
  return useAuthProtectedCallback(open, {
    resumeAfterAuth: true,
    screenModeOverride: 'screen',
    referralScreen,
  });
}
