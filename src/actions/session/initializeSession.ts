import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { formatISO } from 'date-fns/formatISO';
import { getUser } from '@/actions/fetch';
import { startHandler } from '@/actions/handlers';
import { getMagazine } from '@/actions/magazine';
import { cleanUploadsDirectory } from '@/actions/uploads/cleanUploadsDirectory';
import { facebook } from '@/platform/facebook';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { sessionInitEvent } from '@/services/analytics/eventNames';
import { PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';
import { selectApiUrlOverride } from '@/store/devOverrides/devOverridesSelectors';
import { isProduction, setDevOverrides } from '@/store/devOverrides/devOverridesSlice';
import { selectCurrentUser } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import {
  selectCurrentUserId,
  selectIsAuthenticated,
  selectSessionTimestamp,
} from '@/store/session/sessionSelectors';
import {
  setFirstAppSession,
  setPreviousSessionTimeStamp,
  setSecondsBetweenPreviousSession,
  setSessionTimeStamp,
} from '@/store/session/sessionSlice';
import type { AppThunk } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { firstDrawing } from '@/utils/firstDrawing';
import { migrateLegacySession } from './legacySession';
import { loadUserData } from './loadUserData';
import { bypassOnboardingRequirement } from './onboarding';
import { renewSession } from './renewSession';

const restoreApiUrl = (): AppThunk => (dispatch, getState) => {
  const apiUrlOverride = selectApiUrlOverride(getState());
  if (!isProduction() && apiUrlOverride && apiUrlOverride !== buildSettings.API_URL) {
    dispatch(setDevOverrides({ apiUrlOverride }));
  }
};

/** Tells the first session of the app from later ones. */
export const sessionHandler = (): AppThunk => (dispatch, getState) => {
  if (selectSessionTimestamp(getState())) {
    AnalyticsService.event('standard_session');
    AnalyticsService.event('marketing_standard_app_open');
    dispatch(setFirstAppSession(false));
  } else {
    AnalyticsService.event('first_app_session');
    AnalyticsService.event('marketing_first_app_open');
  }
};

const startSideLoads = (): AppThunk => (dispatch) => {
  dispatch(startHandler('loadSearchConfig'));
  dispatch(getMagazine(TERMS_OF_USE));
  dispatch(getMagazine(PRIVACY_POLICY));
  dispatch(startHandler('getRecommendedCampgrounds'));
  dispatch(startHandler('getBookableCampgrounds'));
  dispatch(startHandler('getPublicCampgrounds'));
  dispatch(cleanUploadsDirectory());
};

const stampSession =
  (previous = ''): AppThunk =>
  (dispatch) => {
    const now = new Date();
    const seconds = previous ? differenceInSeconds(now, previous) : 0;
    dispatch(setSecondsBetweenPreviousSession(seconds));
    dispatch(setPreviousSessionTimeStamp(previous));
    dispatch(setSessionTimeStamp(formatISO(now)));
  };

/** Waits only for a record that is missing: what else to load depends on the user's membership. */
const refreshOwnRecord = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const userId = selectCurrentUserId(getState());
  if (!userId) return;
  const fetching = dispatch(getUser(userId));
  if (!selectCurrentUser(getState())) await fetching;
};

/** Checks the stored sign-in at every start and renews it in good time. */
export const initializeSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(restoreApiUrl());
  const user = selectCurrentUser(getState());
  const timestamp = selectSessionTimestamp(getState());
  facebook.initialize(buildSettings.FACEBOOK_APP_ID);
  firstDrawing.then(() => dispatch(startSideLoads()));
  dispatch(sessionHandler());
  dispatch(migrateLegacySession());

  if (selectIsOffline(getState())) {
    dispatch(loadUserData());
    return;
  }
  if (!(await dispatch(renewSession()))) return;

  AnalyticsService.event(sessionInitEvent, {
    userId: user?.id ?? null,
    authenticated: selectIsAuthenticated(getState()),
    timestamp,
  });
  dispatch(bypassOnboardingRequirement());
  dispatch(stampSession(timestamp));
  await dispatch(refreshOwnRecord());
  dispatch(loadUserData());
};
