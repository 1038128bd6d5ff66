/*
 * Takes each analytics message through up to three steps before handing it on: it tells the crash
 * reporter who is signed in, leaves a breadcrumb if the remote rules match the event, and reports
 * messages of type error with the state of network, offline database and user. Failures in the
 * first two steps go back through the service as events of their own, so both steps guard against
 * setting themselves off again.
 */
import isEqual from 'lodash/isEqual';
import { type SentryLevel, sentry } from '@/platform/sentry';
import { RemoteConfigService } from '@/services/remoteConfig/RemoteConfigService';
import { toReportable } from '@/utils/reportable';
import type { AnalyticsServiceClass } from '../../AnalyticsService';
import { sessionInitEvent } from '../../eventNames';
import { getSignedInUser, getUserStatus } from '../../getUserStatus';
import type { AnalyticsMessage, Middleware } from '../../Pipeline';
import { matchBreadcrumb } from './matchBreadcrumb';
import { getNetworkStatusSync, getOfflineDatabaseAnalytics } from './snapshots';
import { getErrorType, toNamedError } from './toNamedError';

const BREADCRUMB_FAILED = 'breadcrumb_failed';

function leaveBreadcrumb({ event, params }: AnalyticsMessage, service: AnalyticsServiceClass) {
  // Its own failure report must not fail in the same way again, without end.
  if (event === BREADCRUMB_FAILED) return;
  try {
    // Without a remote value there are no rules, so matchBreadcrumb finds nothing and no
    // breadcrumb is left.
    const { include } = RemoteConfigService.getRemoteValue('breadcrumbKeys') ?? {};
    const breadcrumb = matchBreadcrumb(include, event, params);
    if (breadcrumb) sentry.addBreadcrumb(toReportable(breadcrumb));
  } catch (error) {
    service.exception(BREADCRUMB_FAILED, error, params);
  }
}

/**
 * The event name goes before the message's own level: a global_error_catch is fatal even if its
 * level says error. Whatever is neither that event nor of level error becomes info.
 */
function getLevel({ event, level }: AnalyticsMessage): SentryLevel {
  if (event === 'global_error_catch') return 'fatal';
  return level === 'error' ? 'error' : 'info';
}

/**
 * Tags carry short values, the context the full snapshots. toNamedError names the error after the
 * event, so the class of the original survives only as originalErrorType.
 */
function reportError(message: AnalyticsMessage) {
  const network = getNetworkStatusSync();
  const offlineDatabase = getOfflineDatabaseAnalytics();
  const userStatus = getUserStatus();
  sentry.captureError(toNamedError(message), {
    level: getLevel(message),
    tags: {
      event: message.event,
      network_status: network.isOnline ? 'online' : 'offline',
      network_type: network.networkType,
      has_offline_db: offlineDatabase.hasDatabase ? 'yes' : 'no',
      offline_db_status: offlineDatabase.status,
      user_status: userStatus.status,
    },
    context: {
      name: 'error_context',
      fields: toReportable({
        event: message.event,
        originalErrorType: getErrorType(message.error),
        timestamp: new Date().toISOString(),
        network: {
          isOnline: network.isOnline,
          type: network.networkType,
          isInternetReachable: network.isInternetReachable,
        },
        offlineDatabase,
        userStatus,
        payload: message.params,
        captureLocation: message.captureStack,
      }),
    },
  });
}

type Person = Parameters<typeof sentry.setUser>[0];

/**
 * All or nothing: a user who lacks an id, email or name is treated like nobody signed in.
 */
function getPerson(): Person {
  const { id, email, name } = getSignedInUser() ?? {};
  return id && email && name ? { id, email, username: name } : null;
}

/** Crash reporting: breadcrumbs of chosen events, every failure with its surroundings, and the user. */
export function sentryMiddleware(service: AnalyticsServiceClass): Middleware {
  // The person last handed to the reporter, shared by all messages that pass through this
  // middleware.
  let told: Person = null;

  function identify({ event, params }: AnalyticsMessage) {
    const person = getPerson();
    // getPerson builds a new object on each call, so the comparison has to be by value. The
    // session event tells the reporter again even if the person is the same.
    if (event !== sessionInitEvent && isEqual(person, told)) return;
    // First, so that the report of a failure doesn't fail in the same way again.
    told = person;
    try {
      sentry.setUser(person);
      const { status } = getUserStatus();
      sentry.setContext('user_status', { status });
      sentry.setTag('user_status', status);
    } catch (error) {
      service.exception('sentry_user_failed', error, params);
    }
  }

  // The user comes first, so that a breadcrumb or report from this same message is sent after the
  // reporter was told of a change.
  return (message, next) => {
    identify(message);
    leaveBreadcrumb(message, service);
    if (message.type === 'error') reportError(message);
    return next();
  };
}
