import { sentry } from '@/platform/sentry';
import { buildSettings } from '@/utils/buildSettings';
import { beforeSend } from './beforeSend';

export function initSentry() {
  // One environment for every build; reports are told apart by release.
  sentry.initialize({ dsn: buildSettings.SENTRY_DSN, environment: 'production', beforeSend });
}
