import type { RequestRecords, RequestStatus } from './types';

/** `missing`: the server has no such thing. A load that failed is another matter than one not made yet. */
export type FetchState = 'unasked' | 'loading' | 'loaded' | 'failed' | 'missing';

/** The recorded requests for an address, one for each page. */
export const getFetchRecords = (records: RequestRecords, request: string): RequestStatus[] =>
  Object.keys(records)
    .filter((url) => url.startsWith(request) && /^([?&]|$)/.test(url.slice(request.length)))
    .flatMap((url) => records[url] ?? []);

const isGone = ({ errors }: RequestStatus) =>
  Boolean(errors?.some(({ status }) => status === 404 || status === 410));

export function getFetchState(records: RequestRecords, request: string): FetchState {
  const pages = getFetchRecords(records, request);
  if (pages.some(({ state }) => state === 'inFlight')) return 'loading';
  const failed = pages.filter(({ state }) => state === 'rejected');
  if (failed.length > 0) return failed.every(isGone) ? 'missing' : 'failed';
  return pages.length > 0 ? 'loaded' : 'unasked';
}
