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

/**
 * Remembers a booking from before its card is charged until the server has taken it. Whoever leaves in between, or
 * closes the app, would otherwise pay for the same stay again. Not in the store, which is saved a little later.
 */
export const noteUnfinishedBooking =
  (campgroundId?: string, reservationId?: string): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const key = getKey(getState(), campgroundId);
    try {
      await (reservationId ? keyValueStorage.setItem(key, reservationId) : keyValueStorage.removeItem(key));
    } catch (error) {
      AnalyticsService.exception('unfinished_booking_write_error', error);
    }
  };

interface EarlierBooking {
  /** "unknown" while the server can't be asked. */
  status: 'none' | 'booked' | 'unknown';
  id?: string;
}

/** Books what the user may have paid for at this place before. The server refuses what was never paid. */
export const finishEarlierBooking =
  (campgroundId?: string): AppThunk<Promise<EarlierBooking>> =>
  async (dispatch, getState) => {
    const id = await keyValueStorage.getItem(getKey(getState(), campgroundId)).catch(() => null);
    if (!id) return { status: 'none' };
    const result = await dispatch(getWriteResult(postReservationCommit({ id })));
    const isBooked = result.status === 'stored' || selectReservations(getState())?.[id]?.confirmationCode;
    const isRefused =
      (result.status === 'failed' && result.error instanceof JSONApiError) ||
      getFetchState(selectGETRequests(getState()), `reservations/${id}`) === 'missing';
    if (!isBooked && !isRefused) return { status: 'unknown' };
    await dispatch(noteUnfinishedBooking(campgroundId));
    return isBooked ? { status: 'booked', id } : { status: 'none' };
  };
