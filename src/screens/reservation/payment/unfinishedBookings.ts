import { getWriteResult, postReservationCommit } from '@/actions/write';
import { JSONApiError } from '@/api/errors';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectReservations } from '@/store/models/selectors';
import { getFetchState } from '@/store/requests/fetchState';
import { selectGETRequests } from '@/store/requests/requestsSelectors';
import { selectSession } from '@/store/session/sessionSelectors';
import type { AppThunk, RootState } from '@/store/types';

const getKey = (state: RootState, campgroundId?: string) =>
  `unfinishedBooking/${selectSession(state)?.userId ?? ''}/${campgroundId ?? ''}`;

async function writeNote(key: string, reservationId?: string) {
  try {
    await (reservationId ? keyValueStorage.setItem(key, reservationId) : keyValueStorage.removeItem(key));
  } catch (error) {
    AnalyticsService.exception('unfinished_booking_write_error', error);
  }
}

/**
 * Remembers a booking from before its card is charged until the server has taken it. Whoever leaves in between, or
 * closes the app, would otherwise pay for the same stay again. Not in the store, which is saved a little later.
 */
export const noteUnfinishedBooking =
  (campgroundId?: string, reservationId?: string): AppThunk<Promise<void>> =>
  (_, getState) =>
    writeNote(getKey(getState(), campgroundId), reservationId);

interface EarlierBooking {
  /** "unknown" while the server can't be asked. */
  status: 'none' | 'booked' | 'unknown';
  id?: string;
}

/**
 * Books what the user may have paid for at this place before, beside the reservation that is open. The server refuses
 * what was never paid.
 */
export const finishEarlierBooking =
  (campgroundId?: string, openId?: string): AppThunk<Promise<EarlierBooking>> =>
  async (dispatch, getState) => {
    const key = getKey(getState(), campgroundId);
    const isSameUser = () => getKey(getState(), campgroundId) === key;
    const id = await keyValueStorage.getItem(key).catch(() => null);
    if (!id || id === openId) return { status: 'none' };
    if (!isSameUser()) return { status: 'unknown' };
    const result = await dispatch(getWriteResult(postReservationCommit({ id })));
    // The answer was for somebody else.
    if (!isSameUser()) return { status: 'unknown' };
    const isBooked = result.status === 'stored' || selectReservations(getState())?.[id]?.confirmationCode;
    const isRefused =
      (result.status === 'failed' && result.error instanceof JSONApiError) ||
      getFetchState(selectGETRequests(getState()), `reservations/${id}`) === 'missing';
    if (!isBooked && !isRefused) return { status: 'unknown' };
    await writeNote(key);
    return isBooked ? { status: 'booked', id } : { status: 'none' };
  };
