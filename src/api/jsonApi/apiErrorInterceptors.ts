import type { AxiosResponse } from 'axios';
import { isDictionary } from '@/utils/guards';
import {
  AuthenticationError,
  DeveloperError,
  JSONApiError,
  type JSONApiErrorRecord,
  NoConnectionError,
  ResourceNotFoundError,
  UnAuthenticatedError,
  WrongAuthenticationError,
} from '../errors';
import { buildHttpContext, type HttpFailure } from '../httpContext';

const serverTrouble = new Set([408, 429, 502, 503, 504, 507]);

function getFirstError(errors: unknown): JSONApiErrorRecord {
  if (!Array.isArray(errors) || errors.length === 0) {
    return { title: 'Unknown error', detail: 'Unknown error occurred' };
  }
  return { title: errors[0]?.title, detail: errors[0]?.detail };
}

/** The one error class that stands for a failed request. */
export function mapError(failure: HttpFailure): Error {
  const { request, response, config } = failure;
  if (!response) {
    return request
      ? new NoConnectionError()
      : new DeveloperError(failure, undefined, undefined, buildHttpContext(failure));
  }

  const { status, statusText, headers } = response;
  const body = isDictionary(response.data) ? response.data : {};
  const requestId = typeof headers?.['x-request-id'] === 'string' ? headers['x-request-id'] : 'unknown';
  const developerError = () =>
    new DeveloperError(failure, status, requestId, buildHttpContext(failure, statusText));

  if (body.error === 'invalid_grant') return new AuthenticationError(status, requestId);
  if (serverTrouble.has(status)) return developerError();
  if (status === 401 || status === 407) return new UnAuthenticatedError(statusText, status, requestId);
  if (status === 404 || status === 410) return new ResourceNotFoundError(statusText, status, requestId);
  if (status === 403) return new WrongAuthenticationError(statusText, status, requestId);
  if (body.errors) return new JSONApiError([getFirstError(body.errors)], status, requestId);
  if (config?.url === 'reset-password') {
    const detail = 'Invalid reset password token. Please request a new password request link.';
    return new JSONApiError([{ title: 'Invalid Token', detail }], status, requestId);
  }
  return developerError();
}

export const apiErrorInterceptors = [
  (answer: AxiosResponse) => answer,
  (failure: HttpFailure): never => {
    const error = mapError(failure);
    const body = failure.response?.data;
    // Whatever its class: a form shows the server's own words before any of ours.
    if (!(error instanceof JSONApiError) && isDictionary(body) && Array.isArray(body.errors))
      Object.assign(error, { explanation: body.errors[0] });
    throw error;
  },
] as const;
