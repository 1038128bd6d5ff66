import { getFetchState } from '@/store/requests/fetchState';
import type { RequestStatus } from '@/store/requests/types';
import { getShownState } from './getShownState';

const request = 'users/1/reviews?sort=-created-at';
const page = (number: number, state: RequestStatus['state'], status?: number): [string, RequestStatus] => {
  const url = `${request}&page%5Bnumber%5D=${number}`;
  return [url, { url, state, errors: [{ status }] }];
};

test.each([
  ['nothing was asked', [], 'unasked'],
  ['the first page is there', [page(1, 'resolved')], 'loaded'],
  ['the device has answered', [page(1, 'offlineCache')], 'loaded'],
  ['the next page is on its way', [page(1, 'resolved'), page(2, 'inFlight')], 'loading'],
  ['the next page failed', [page(1, 'resolved'), page(2, 'rejected', 500)], 'failed'],
  ['there is no such thing', [page(1, 'rejected', 404)], 'missing'],
  [
    'another user’s reviews failed',
    [['users/11/reviews', { url: 'users/11/reviews', state: 'rejected' }]],
    'unasked',
  ],
  ['a record was cleared', [[request, null]], 'unasked'],
  ['an earlier version saved less of a record', [[request, { state: 'resolved' }]], 'loaded'],
] as [string, [string, RequestStatus | null][], string][])('%s', (_, records, state) => {
  expect(getFetchState(Object.fromEntries(records), request)).toBe(state);
});

const mine = (hasEnded: boolean) => ({ request, hasEnded });

test.each([
  ['there is nothing to ask for', undefined, 'unasked', undefined, 'loaded'],
  ['a failure of an earlier visit', request, 'failed', undefined, 'unasked'],
  ['a failure of this one', request, 'failed', mine(true), 'failed'],
  [
    'a failure of what was shown before',
    request,
    'failed',
    { request: 'lists/1', hasEnded: true },
    'unasked',
  ],
  ['answered, but not stored yet', request, 'loaded', mine(false), 'loading'],
  ['no answer on the device', request, 'unasked', mine(true), 'failed'],
  ['loaded by another screen', request, 'loaded', undefined, 'loaded'],
] as const)('%s', (_, asked, recorded, own, state) => {
  expect(getShownState(asked, recorded, own)).toBe(state);
});
