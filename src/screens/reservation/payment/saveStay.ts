import { type Changeset, patchReservation } from '@/actions/write';
import type { FormValues } from '@/components/form/types';
import type { Reservation } from '@/store/models/resources';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { QuarvelError } from '@/utils/errors';
import { withoutOldSite } from '../getWatchedValues';
import { findPaidBooking } from './finishBookings';
import { tellBooking } from './tellBooking';

/** Whether the stay may still change. Otherwise the camper is told why. */
export const canChangeStay =
  (reservationId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const userId = selectCurrentUserId(getState());
    const booking = await dispatch(findPaidBooking(reservationId));
    if (booking && selectCurrentUserId(getState()) === userId) dispatch(tellBooking(booking));
    return !booking;
  };

/** Gives the server's copy, or nothing where there was no answer or a stay that is paid for needs no saving. */
export const saveStay =
  (
    reservation: Reservation,
    values: FormValues,
    isLastStep: boolean,
  ): AppThunk<Promise<Reservation | undefined>> =>
  async (dispatch, getState) => {
    const { id } = reservation;
    const userId = selectCurrentUserId(getState());
    const isPaid = isLastStep && Boolean(await dispatch(findPaidBooking(id)));
    if (!isLastStep && !(await dispatch(canChangeStay(id)))) throw new QuarvelError('The stay is paid for');
    const changeset = withoutOldSite(values, reservation) as Changeset<'reservations'>;
    const saved = isPaid ? undefined : await dispatch(patchReservation(changeset));
    // The next save sends everything again, but nobody pays for what the server doesn't know, or for another user.
    if (isLastStep && ((!saved && !isPaid) || selectCurrentUserId(getState()) !== userId))
      throw new QuarvelError('The reservation was not saved');
    return saved;
  };
