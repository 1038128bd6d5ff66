import { amplitude } from '@/platform/amplitude';
import { firebaseAnalytics } from '@/platform/firebaseAnalytics';
import { DeviceService } from '@/services/DeviceService';
import { flattenAndFormatKeys } from '@/utils/objects';
import { isIos } from '@/utils/platform';
import { toReportable } from '@/utils/reportable';
import type { AnalyticsServiceClass } from '../AnalyticsService';
import { joinedEventPrefix, routeChangeEvent, screenViewPrefix, sessionInitEvent } from '../eventNames';
import type { AnalyticsMessage, Middleware } from '../Pipeline';
import { attempt, attemptAll } from './attemptAll';

const identityEvents = [sessionInitEvent, 'user_login', 'user_logout', 'session_changed'];
// A tap on a join button is named "join_with_email_click" and is no sign-up yet.
const signUpMethods = ['email', 'apple', 'google', 'facebook'];
const os = isIos ? 'iOS' : 'Android';

function setIdentity({ event, params }: AnalyticsMessage, service: AnalyticsServiceClass) {
  const { userId, authenticated, grantType, timestamp } = params;
  service.userId = userId ? String(userId) : null;
  const userProperties = { authenticated: String(authenticated), os };
  const isFirstLaunch = event === sessionInitEvent && !timestamp;

  attemptAll([
    () => firebaseAnalytics.setUserId(service.userId),
    () => amplitude.setUserId(service.userId ?? undefined),
    () => firebaseAnalytics.setUserProperties(userProperties),
    () =>
      amplitude.identify({
        ...userProperties,
        ...(isFirstLaunch && { 'first app open date': new Date().toISOString() }),
      }),
    () => event === 'user_login' && grantType && firebaseAnalytics.logLogin(String(grantType)),
    () =>
      firebaseAnalytics.setDefaultEventParameters({
        os,
        version: DeviceService.getVersion(),
        userId: service.userId,
        version_build: DeviceService.getBuildNumber(),
      }),
  ]).catch((error) => service.exception('firebase_user_setup_failed', error));
}

/** App analytics: every event and failure, one event a screen, and the user's identity. */
export const firebaseMiddleware =
  (service: AnalyticsServiceClass): Middleware =>
  (message, next) => {
    const { event } = message;
    const params = toReportable(message.params);

    if (event === routeChangeEvent) {
      if (params.screen_class) {
        attempt(() => firebaseAnalytics.logEvent(screenViewPrefix + params.screen_class, params));
      }
      return next();
    }

    if (identityEvents.includes(event)) setIdentity(message, service);
    const joinMethod = event.startsWith(joinedEventPrefix) && event.slice(joinedEventPrefix.length);
    attempt(
      () => joinMethod && signUpMethods.includes(joinMethod) && firebaseAnalytics.logSignUp(joinMethod),
      () => event.includes('app_open') && firebaseAnalytics.logAppOpen(),
      () => firebaseAnalytics.logEvent(event, flattenAndFormatKeys(params)),
    );
    return next();
  };
