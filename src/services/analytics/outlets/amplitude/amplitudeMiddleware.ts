/*
 * Sends an event to product analytics if a product name can be found for it. The name decides
 * everything that follows: without one no properties are built, and the message just moves on to
 * the next middleware.
 */
import { amplitude } from '@/platform/amplitude';
import { toReportable } from '@/utils/reportable';
import {
  pushOptInRequestDenied,
  pushOptInRequestGranted,
  routeChangeEvent,
  screenViewPrefix,
  sessionInitEvent,
} from '../../eventNames';
import type { AnalyticsMessage, Middleware } from '../../Pipeline';
import { DEV_TRACKING_EVENT_DO_NOT_SEND } from '../../tracking/constants';
import { attempt } from '../attemptAll';
import nameTable from './eventNameTable';
import { buildProperties } from './properties';

/**
 * Product names, not raw event names: join_with_email, join_with_google and their siblings share
 * the first entry.
 */
const sentAtOnce = ['Account Sign Up Complete', 'Tmobile Learn More Click'];

/**
 * Checks for an own property, so an event called "constructor" finds no row instead of something
 * inherited from Object.prototype.
 */
const findName = (event: string) => (Object.hasOwn(nameTable, event) ? nameTable[event] : undefined);

function getProductName({ event, params }: AnalyticsMessage): string | undefined {
  const name = findName(event);
  // With the screen_class "search" the lookup is for screen_view_search, which gives "Map Search
  // Page View"; a screen without a row gives undefined.
  if (event === routeChangeEvent && typeof params.screen_class === 'string') {
    return findName(screenViewPrefix + params.screen_class);
  }
  // A stored session time means that the app has been opened before.
  if (event === sessionInitEvent && params.timestamp) return undefined;
  // Reached by a route change that has no text in screen_class: its own row is the marker, so
  // nothing is sent.
  return name === DEV_TRACKING_EVENT_DO_NOT_SEND ? undefined : name;
}

/** Product analytics: chosen events under readable names. Events without a row in the name table stay out. */
export const amplitudeMiddleware: Middleware = (message, next) => {
  const { event, params } = message;
  const name = getProductName(message);
  if (name) {
    const properties = toReportable(buildProperties(event, params));
    if (event === pushOptInRequestGranted || event === pushOptInRequestDenied) {
      attempt(() => amplitude.identify({ 'push notification status': name }));
    }
    amplitude.track(name, properties);
    if (sentAtOnce.includes(name)) amplitude.flush();
  }
  return next();
};
