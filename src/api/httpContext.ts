import { MASK, toFieldNames, toReportable } from '@/utils/reportable';

/** What of a failed request the error mapper reads; any part may be missing. */
export type HttpFailure = Error & {
  request?: unknown;
  response?: {
    data?: unknown;
    status: number;
    statusText?: string;
    headers?: Record<string, unknown>;
  };
  config?: {
    url?: string;
    method?: string;
    baseURL?: string;
    data?: unknown;
    headers?: Record<string, unknown>;
  };
};

export type HttpContext = {
  url: string;
  method: string;
  baseURL: string;
  fullURL: string;
  requestPayload?: unknown;
  requestHeaders?: Record<string, unknown>;
  responseData?: unknown;
  responseHeaders?: Record<string, unknown>;
  statusText: string;
  message?: string;
};

const secretHeaders = new Set(['cookie', 'set-cookie']);

/** What was sent is often a person's own: their profile, or what they wrote. */
function maskBody(body: unknown): unknown {
  if (!body) return undefined;
  if (typeof body !== 'string') return toFieldNames(body);
  try {
    return JSON.stringify(toFieldNames(JSON.parse(body)));
  } catch {
    return MASK;
  }
}

function maskHeaders(headers?: Record<string, unknown>): Record<string, unknown> | undefined {
  if (!headers) return undefined;
  return Object.fromEntries(
    Object.entries(headers).map(([name, value]) => {
      const key = name.toLowerCase();
      if (key === 'authorization') return [name, `${String(value).split(' ', 1)[0]} ${MASK}`];
      return [name, secretHeaders.has(key) ? MASK : value];
    }),
  );
}

/** The record of a failed exchange that goes into reports, without any credential or what its sender wrote. */
export function buildHttpContext({ config, response, message }: HttpFailure, statusText = ''): HttpContext {
  const baseURL = config?.baseURL || '';
  // What is typed into a search may be the name of one's home town.
  const url = config?.url?.replace(/([?&]q=)[^&]+/, `$1${MASK}`) || 'unknown';
  return {
    url,
    method: config?.method?.toUpperCase() || 'unknown',
    baseURL,
    fullURL: baseURL ? `${baseURL}/${url}` : url,
    requestPayload: maskBody(config?.data),
    requestHeaders: maskHeaders(config?.headers),
    responseData: toReportable(response?.data),
    responseHeaders: maskHeaders(response?.headers),
    statusText: response?.statusText || statusText,
    message,
  };
}
