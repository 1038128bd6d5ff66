import { maskSecrets } from '@/utils/reportable';
import type { AnalyticsMessage } from '../../Pipeline';

function attemptText(read: () => unknown): string | undefined {
  try {
    const text = read();
    return typeof text === 'string' && text ? text : undefined;
  } catch {
    return undefined;
  }
}

const isMissing = (error: unknown) => error === undefined || error === null;

function getMessage(error: unknown): string | undefined {
  if (isMissing(error)) return undefined;
  return attemptText(() => (error as Error).message) ?? attemptText(() => String(error));
}

/**
 * The error to report for whatever was given as the failure: named after the event, and traced to where the
 * failure was reported. Always a new one: the caller may go on to test or rethrow its own.
 */
export function toNamedError({ event, error, captureStack }: AnalyticsMessage): Error {
  const isError = error instanceof Error;
  const message = isError ? attemptText(() => error.message) : getMessage(error);
  const named = new Error(maskSecrets(message ?? (isError ? '' : `Error in ${event}`)));
  named.name = event;
  const stack = captureStack ?? (isError ? attemptText(() => error.stack) : undefined);
  if (stack) named.stack = stack;
  return named;
}

/** The class of the thrown object, or the kind of any other value. */
export function getErrorType(error: unknown): string {
  if (typeof error !== 'object' || error === null) return typeof error;
  return attemptText(() => error.constructor.name) ?? 'Object';
}
