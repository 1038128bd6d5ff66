import { type Changeset, patchReservation } from '@/actions/write';
import type { FormValues } from '@/components/form/types';
import type { Reservation } from '@/store/models/resources';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { QuarvelError } from '@/utils/errors';
import { withoutOldSite } from '../getWatchedValues';
import type { Booking } from './bookings';
import { finishBookings } from './finishBookings';
import { findObstacle } from './getPaymentStep';
import { tellBooking } from './tellBooking';

/** Whether a booking may begin at a place. Otherwise the camper is told of an earlier one. */
export const canBeginStay =
  (campgroundId?: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const bookings = await dispatch(finishBookings());
    // What is being checked can wait until they pay.
    const known = bookings.filter(({ state }) => state !== 'charging');
    const earlier = findObstacle(known, campgroundId);
    if (earlier) dispatch(tellBooking(earlier));
    return !earlier;
  };

const findBooking =
  (reservationId: string): AppThunk<Promise<Booking | undefined>> =>
  async (dispatch) =>
    (await dispatch(finishBookings())).find(({ id }) => id === reservationId);

/**
 * Whether a stay may change. Otherwise the camper is told that it may be paid for: the server would ask for another
 * payment, and keep the first one too.
 */
export const canChangeStay =
  (reservationId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const booking = await dispatch(findBooking(reservationId));
    if (booking) dispatch(tellBooking(booking));
    return !booking;
  };

/** Gives the server's copy, or nothing where there was no answer or a stay that may be paid for needs no saving. */
export const saveStay =
  (
    reservation: Reservation,
    values: FormValues,
    isLastStep: boolean,
  ): AppThunk<Promise<Reservation | undefined>> =>
  async (dispatch, getState) => {
    const { id } = reservation;
    const userId = selectCurrentUserId(getState());
    const isPaid = isLastStep && Boolean(await dispatch(findBooking(id)));
    if (!isLastStep && !(await dispatch(canChangeStay(id)))) throw new QuarvelError('The stay is paid for');
    const changeset = withoutOldSite(values, reservation) as Changeset<'reservations'>;
    const saved = isPaid ? undefined : await dispatch(patchReservation(changeset));
    // The next save sends everything again, but nobody pays for what the server doesn't know, or for another user.
    if (isLastStep && ((!saved && !isPaid) || selectCurrentUserId(getState()) !== userId))
      throw new QuarvelError('The reservation was not saved');
    return saved;
  };
