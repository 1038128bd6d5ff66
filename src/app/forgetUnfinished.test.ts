import { createTestStore, session } from '@/actions/testing/createTestStore';
import { readBookings, writeBookings } from '@/screens/reservation/payment/bookings';
import { setTripUndo } from '@/screens/trips/state/tripUndoSlice';
import { forgetUnfinished } from './forgetUnfinished';

test('what a deleted account has left half done goes, that of others stays', async () => {
  const store = createTestStore();
  const users = [session.userId, '9'];
  const steps = users.map((userId) => ({
    id: `step-${userId}`,
    changeId: 'change',
    userId,
    restore: { id: '5', type: 'trips', name: 'Coast' } as const,
  }));
  store.dispatch(setTripUndo(steps));
  for (const userId of users)
    await writeBookings(userId, [{ id: '3', userId, state: 'refused', total: '40', startedAt: 0 }]);
  await store.dispatch(forgetUnfinished());
  expect(store.getState().tripUndo.steps).toEqual([steps[1]]);
  expect(await Promise.all(users.map(readBookings))).toEqual([[], [expect.objectContaining({ id: '3' })]]);
});
