import { type SentryLevel, sentry } from '@/platform/sentry';
import { toReportable } from '@/utils/reportable';

interface BreadcrumbOptions {
  category: string;
  message: string;
  level?: SentryLevel;
  data?: object;
}

/** Leaves a trace for later crash reports. Never fails. */
export function addBreadcrumb({ category, message, level = 'info', data = {} }: BreadcrumbOptions) {
  try {
    const now = new Date();
    sentry.addBreadcrumb({
      category,
      message,
      level,
      data: { ...toReportable(data), timestamp: now.toISOString() },
      timestamp: now.getTime() / 1000,
    });
  } catch {
    // A lost breadcrumb is not worth a report.
  }
}

export function addNetworkBreadcrumb(isOnline: boolean, networkType?: string | null) {
  addBreadcrumb({
    category: 'network',
    message: `Network ${isOnline ? 'online' : 'offline'} (${networkType || 'unknown'})`,
    // Coming online starts work that can fail, so that is the one to stand out.
    level: isOnline ? 'warning' : 'info',
    data: { isOnline, networkType },
  });
}

export function addAppLifecycleBreadcrumb(state: 'foreground' | 'background') {
  addBreadcrumb({ category: 'app_lifecycle', message: `App ${state}`, data: { state } });
}

export function addDeepLinkBreadcrumb(url: string, appState: string, linkType?: string | null) {
  addBreadcrumb({
    category: 'navigation',
    message: `Deep link received (${appState})`,
    data: { url, appState, linkType: linkType || 'unknown' },
  });
}
