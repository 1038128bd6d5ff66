/*
 * Tests AdjustService against a mocked SDK. The callbacks handed over at start-up are captured and
 * invoked by hand to see what gets reported, and link resolution is tried with an answer, with
 * null, with silence and with a throw.
 */
import { type AdjustCallbacks, adjust } from '@/platform/adjust';
import { AnalyticsService } from '../AnalyticsService';
import { AdjustService } from './AdjustService';

afterEach(() => {
  jest.restoreAllMocks();
  // The deep link cases switch to fake timers; left on, they would stall later tests that wait for
  // real time.
  jest.useRealTimers();
});

test('reports what the SDK calls back with', async () => {
  const start = jest.spyOn(adjust, 'start').mockReturnValue();
  jest.spyOn(adjust, 'getAdid').mockImplementation((onAnswer) => onAnswer('adid-1'));
  await AdjustService.initialize();
  // The callbacks are the second argument of start, after the token.
  const callbacks = start.mock.calls[0]?.[1] as AdjustCallbacks;
  const event = jest.spyOn(AnalyticsService, 'event');
  const exception = jest.spyOn(AnalyticsService, 'exception');

  // Seven calls in all lead to one event and four exceptions: the empty link and the update
  // without an error are dropped.
  callbacks.onDeferredDeepLink('');
  callbacks.onDeferredDeepLink('quarvel://lists');
  callbacks.onSessionFailed({ message: 'no network', willRetry: true });
  callbacks.onEventFailed({ message: 'bad token' });
  callbacks.onSkanUpdated({ conversionValue: 3 });
  callbacks.onSkanUpdated({ error: 'denied' });
  // An SDK that calls back with nothing at all.
  callbacks.onSessionFailed(undefined as never);

  expect(AdjustService.getAdid()).toBe('adid-1');
  expect(event.mock.calls).toEqual([['app_install', { source: 'adjust', event: 'quarvel://lists' }]]);
  expect(exception.mock.calls).toEqual([
    ['adjust_session_error', 'no network', { message: 'no network', willRetry: true }],
    ['adjust_event_tracking_error', 'bad token', { message: 'bad token' }],
    ['adjust_skan_updated_error', 'denied', { error: 'denied' }],
    ['adjust_session_error', undefined, {}],
  ]);
});

test('start-up hears of an SDK that cannot start', async () => {
  jest.spyOn(adjust, 'start').mockImplementation(() => {
    throw new Error('no token');
  });
  // initialize is async, so a throw inside start arrives as a rejection and not at the call.
  await expect(AdjustService.initialize()).rejects.toThrow('no token');
});

const link = 'https://link.example/a';

test.each<[string, typeof adjust.resolveDeepLink, string | null]>([
  ['a resolved link', (_url, onAnswer) => onAnswer('quarvel://lists'), 'quarvel://lists'],
  ['nothing to open', (_url, onAnswer) => onAnswer(null), null],
  ['no answer at all', () => undefined, link],
  [
    'a failure',
    () => {
      throw new Error('broken');
    },
    link,
  ],
])('deep link: %s', async (_name, resolve, expected) => {
  jest.useFakeTimers();
  jest.spyOn(adjust, 'resolveDeepLink').mockImplementation(resolve);
  const resolved = AdjustService.resolveDeepLink(link);
  // Exactly the service's limit. The timer was set when the promise was made, so advancing the
  // clock now makes the silent case fall back to the link.
  jest.advanceTimersByTime(3000);
  await expect(resolved).resolves.toBe(expected);
});
