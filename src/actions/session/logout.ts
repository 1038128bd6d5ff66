import { resetNavigationToMe, startHandler } from '@/actions/handlers';
import { giveUpWaiting } from '@/actions/writeQueue/dropWaitingModels';
import { resetMapConfig } from '@/map/controls/mapConfigSlice';
import { resetMapState } from '@/map/view/mapSlice';
import { dismissPrompt } from '@/navigation/prompt/promptSlice';
import { facebook } from '@/platform/facebook';
import { googleSignIn } from '@/platform/googleSignIn';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';
import { isWeb } from '@/utils/platform';
import { forgetUser } from './forgetUser';
import { removeLegacySession } from './legacySession';
import { clearOnboardingRequirement } from './onboarding';

/** Of no interest to users who signed in with a password, and no reason to stay signed in when it fails. */
async function signOutOfProviders() {
  const steps = [() => facebook.logOut(), () => googleSignIn.revokeAccess(), () => googleSignIn.signOut()];
  for (const step of steps) {
    try {
      await step();
    } catch {}
  }
}

/** Whose screens are still open after the end of their session. */
let ownerOfScreens: string | null = null;

export const closeScreens = (): AppThunk => (dispatch) => {
  dispatch(dismissPrompt());
  dispatch(startHandler('clearSearchTabConfig'));
  dispatch(resetMapState());
  resetNavigationToMe();
};

/** What one user has begun is not for the next: the app then looks as after a sign-out. */
export const closeScreensOfOthers =
  (userId: string): AppThunk =>
  (dispatch) => {
    if (ownerOfScreens && ownerOfScreens !== userId) dispatch(closeScreens());
    ownerOfScreens = null;
  };

/** Signs out, but keeps what still waits to be sent for the user's next sign-in. */
export const endSession =
  (reset = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    ownerOfScreens = reset ? null : selectCurrentUserId(getState());
    dispatch(startHandler('clearOfflineData'));
    dispatch(resetMapConfig());
    dispatch(startHandler('clearAvailabilityScans'));
    dispatch(clearOnboardingRequirement());
    // Last, as a command of one user that has met the end of the session can dispatch nothing after it.
    dispatch(setSession(null));
    removeLegacySession();
    if (reset) dispatch(closeScreens());
    signOutOfProviders();
    AnalyticsService.event('user_logout', { userId: null, authenticated: false });
    AnalyticsService.logout();
  };

/** The sign-out that the user asks for: changes that were not sent yet are dropped. */
export const logout =
  (reset = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(giveUpWaiting());
    await dispatch(endSession(reset));
    // Whoever uses the browser next could read it. Phones need it to sign in without a connection.
    if (isWeb) dispatch(forgetUser());
  };
