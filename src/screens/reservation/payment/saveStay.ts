import { type Changeset, patchReservation } from '@/actions/write';
import type { FormValues } from '@/components/form/types';
import type { Reservation } from '@/store/models/resources';
import type { AppThunk } from '@/store/types';
import { QuarvelError } from '@/utils/errors';
import { withoutOldSite } from '../getWatchedValues';
import { findPaidBooking } from './finishBookings';
import { tellBooking } from './tellBooking';

/** Whether the stay may still change. Otherwise the camper is told why. */
export const canChangeStay =
  (reservationId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const booking = await dispatch(findPaidBooking(reservationId));
    if (booking) dispatch(tellBooking(booking));
    return !booking;
  };

/** Gives the server's copy, or nothing where there was no answer or a stay that is paid for needs no saving. */
export const saveStay =
  (
    reservation: Reservation,
    values: FormValues,
    isLastStep: boolean,
  ): AppThunk<Promise<Reservation | undefined>> =>
  async (dispatch) => {
    const { id } = reservation;
    if (isLastStep) {
      if (await dispatch(findPaidBooking(id))) return undefined;
    } else if (!(await dispatch(canChangeStay(id)))) throw new QuarvelError('The stay is paid for');
    const changeset = withoutOldSite(values, reservation) as Changeset<'reservations'>;
    const saved = await dispatch(patchReservation(changeset));
    // The next save sends everything again, but nobody pays for what the server doesn't know.
    if (!saved && isLastStep) throw new QuarvelError('The reservation was not saved');
    return saved;
  };
