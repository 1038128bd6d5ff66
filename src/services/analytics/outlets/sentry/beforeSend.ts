import type { SentryReport } from '@/platform/sentry';
import { isDictionary } from '@/utils/guards';
import { getErrorType } from './toNamedError';

// The address of a request tells what was searched for.
const UNWANTED = ['ui.lifecycle', 'ui.viewcontroller', 'http'];
const NON_ERROR = 'Non-Error exception captured with keys';

/** Drops breadcrumbs that say nothing or too much, and gives thrown non-errors a telling name and text. */
export function beforeSend(report: SentryReport, originalException: unknown): void {
  report.breadcrumbs = report.breadcrumbs?.filter(({ category }) => !UNWANTED.includes(category ?? ''));

  const exception = report.exception?.values?.[0];
  if (!exception?.value?.startsWith(NON_ERROR)) return;
  const isObject = typeof originalException === 'object' && originalException !== null;
  exception.type = `NonError:${isObject ? getErrorType(originalException) : 'UnknownObject'}`;
  delete exception.mechanism?.synthetic;
  const thrown = report.extra?.__serialized__;
  if (!isDictionary(thrown)) return;
  const text = thrown.message ?? thrown.error ?? thrown.reason;
  if (text !== undefined && text !== null) {
    exception.value = typeof text === 'string' ? text : JSON.stringify(text);
  }
}
