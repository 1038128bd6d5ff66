/*
 * Runs finishEarlierBooking against a fake server and an in-memory key-value storage, and checks
 * both the status it gives and whether the note of the booking outlives it. Each row of the table
 * presses twice for one noted booking, so the second status tells what the first press left
 * behind. The last test changes the user before and during a request.
 */
import { connectFakeApi, session } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { setSession } from '@/store/session/sessionSlice';
import { finishEarlierBooking, noteUnfinishedBooking } from './unfinishedBookings';

/**
 * The name has to start with "mock": Jest lifts jest.mock above the imports and lets its factory
 * use outer variables of such names. The map is touched only once a storage method is called, by
 * when it exists.
 */
const mockSaved = new Map<string, string>();
jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async (key: string) => mockSaved.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockSaved.set(key, value),
    removeItem: async (key: string) => void mockSaved.delete(key),
  },
}));

type Commit = 'taken' | 'refused' | 'lost' | 'failed';

test.each<[string, Commit, boolean, string, string]>([
  ['what was paid is booked', 'taken', true, 'booked', 'none'],
  ['what was never paid is forgotten', 'refused', true, 'none', 'none'],
  ['what the server no longer has is forgotten', 'failed', false, 'none', 'none'],
  ['without an answer the next press asks again', 'lost', true, 'unknown', 'booked'],
  ['so it does when the server fails', 'failed', true, 'unknown', 'booked'],
])('%s', async (_, commit, isKnown, first, second) => {
  const { api, store } = connectFakeApi();
  if (isKnown) api.resources.set('7', { id: '7', path: 'reservations', attributes: {} });
  await store.dispatch(noteUnfinishedBooking('12', '7'));
  // The note is filed under campground 12, so asking for 13 finds nothing and ends before any
  // request.
  expect(await store.dispatch(finishEarlierBooking('13'))).toEqual({ status: 'none' });

  // The booking can't be awaited at once, as it waits for an answer that is given further down.
  // The flush lets the storage read finish and the request go out, so that there is an exchange to
  // lose.
  const press = async (isFirst: boolean) => {
    const booking = store.dispatch(finishEarlierBooking('12'));
    await flush();
    if (isFirst && commit === 'lost') api.exchanges[0].lose();
    await api.answerAll();
    return (await booking).status;
  };
  if (commit === 'refused') api.nextStatus = 422;
  // The 500 row without a resource ends in "none", the one with it in "unknown": a server failure
  // alone doesn't drop the note, a reservation found missing does.
  if (commit === 'failed') api.nextStatus = 500;
  expect(await press(true)).toBe(first);
  expect(await press(false)).toBe(second);
});

test('nobody sees or finishes the booking of another user', async () => {
  mockSaved.clear();
  const { api, store } = connectFakeApi();
  api.resources.set('7', { id: '7', path: 'reservations', attributes: {} });
  await store.dispatch(noteUnfinishedBooking('12', '7'));
  store.dispatch(setSession({ ...session, userId: '2' }));
  expect(await store.dispatch(finishEarlierBooking('12'))).toEqual({ status: 'none' });
  expect(api.requests).toEqual([]);

  // Nor does an answer that arrives after the change of users tell anything.
  store.dispatch(setSession(session));
  // This time the request leaves while the user is still the same, so the check after the answer
  // has to notice the change. The note stays for its owner.
  const booking = store.dispatch(finishEarlierBooking('12'));
  await flush();
  store.dispatch(setSession({ ...session, userId: '2' }));
  await api.answerAll();
  expect(await booking).toEqual({ status: 'unknown' });
  expect([...mockSaved.values()]).toEqual(['7']);
});
