import type { FetchState } from '@/store/requests/fetchState';

/** What this screen itself has asked for last. */
export interface OwnLoad {
  request: string;
  hasEnded: boolean;
}

/** What the record of a request means to a screen. */
export function getShownState(request: string | undefined, recorded: FetchState, own?: OwnLoad): FetchState {
  if (request === undefined) return 'loaded';
  const asked = own?.request === request ? own : undefined;
  // Left over from an earlier visit, which the coming load is to better.
  if (!asked && (recorded === 'failed' || recorded === 'missing')) return 'unasked';
  // The answer is recorded a moment before what it brought is stored.
  if (asked && !asked.hasEnded && recorded === 'loaded') return 'loading';
  // Without a connection the device has no answer to some requests, and none is recorded.
  if (asked?.hasEnded && recorded === 'unasked') return 'failed';
  return recorded;
}
