import { isHttpClientError } from '@/utils/guards';

/**
 * The HTTP client hangs the whole exchange, token and body included, on its failures.
 * Reports get a copy without it.
 */
export function withoutExchange(error: Error): Error {
  if (!isHttpClientError(error)) return error;
  const { name, message, stack, code, response } = error;
  const { status, headers } = response ?? {};
  return Object.assign(new Error(message), {
    name,
    stack,
    code,
    status,
    requestId: headers?.['x-request-id'],
  });
}
