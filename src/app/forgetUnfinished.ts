import { setTripUndo } from '@/screens/trips/state/tripUndoSlice';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';

/** What a deleted account has left half done, kept for a user who won't come back: paid stays and changes of trips. */
export const forgetUnfinished = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const userId = selectCurrentUserId(getState());
  if (!userId) return;
  dispatch(setTripUndo(getState().tripUndo.steps.filter((step) => step.userId !== userId)));
  const { inBookingsTurn, writeBookings } = await import('@/screens/reservation/payment/bookings');
  await inBookingsTurn(() => writeBookings(userId, []));
};
