import { resetNavigationToMe, startHandler } from '@/actions/handlers';
import { clearModelsPendingSave } from '@/actions/writeQueue/clearModelsPendingSave';
import { facebook } from '@/platform/facebook';
import { googleSignIn } from '@/platform/googleSignIn';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { resetMapState } from '@/store/map/mapSlice';
import { resetMapConfig } from '@/store/mapConfig/mapConfigSlice';
import { setSession } from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';
import { shouldRefreshMapPinsOnSessionChanged } from '@/utils/navigateNext';
import { removeLegacySession } from './legacySession';
import { clearOnboardingRequirement } from './onboarding';

async function signOutOfProviders() {
  try {
    facebook.logOut();
    await googleSignIn.revokeAccess();
    await googleSignIn.signOut();
  } catch {
    // The user had not signed in with them.
  }
}

/** Signs out, but keeps what still waits to be sent for the user's next sign-in. */
export const endSession =
  (reset = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(startHandler('clearOfflineData'));
    dispatch(resetMapConfig());
    dispatch(startHandler('clearAvailabilityScans'));
    dispatch(setSession(null));
    removeLegacySession();
    dispatch(startHandler('clearSearchTabConfig'));
    dispatch(resetMapState());
    dispatch(clearOnboardingRequirement());
    shouldRefreshMapPinsOnSessionChanged.current = true;
    if (reset) resetNavigationToMe();
    signOutOfProviders();
    AnalyticsService.event('user_logout', { userId: null, authenticated: false });
    AnalyticsService.logout();
  };

/** The sign-out that the user asks for: changes that were not sent yet are dropped. */
export const logout =
  (reset = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(clearModelsPendingSave());
    await dispatch(endSession(reset));
  };
