/*
 * Takes a press of the pay button through charge, booking and receipt, and lets it be repeated
 * after a failure without charging twice. Each submit asks for the next step anew, from the
 * displayed reservation and from refs that hold the confirmed secrets and whether the booking is
 * made. A failure becomes a prompt whose button submits again through the shared turns, so callers
 * should start submit through them as well.
 */
import { useRef, useState } from 'react';
import { postReservationCommit } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import type { FormValues } from '@/components/form/types';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectDisplayedReservationCampgroundId } from '@/store/ui/uiSelectors';
import { QuarvelError } from '@/utils/errors';
import { selectDisplayedReservation } from '../displayedReservation';
import type { OneAtATime } from '../wizard/useOneAtATime';
import { chargeCard } from './chargeCard';
import { getPaymentStep } from './getPaymentStep';
import { noteUnfinishedBooking } from './unfinishedBookings';
import { useEarlierBooking } from './useEarlierBooking';
import { useReportPurchase } from './useReportPurchase';

type DisplayedReservation = ReturnType<typeof selectDisplayedReservation>;

/**
 * Compared with the message of the thrown error, so it has to match that text exactly; otherwise
 * giving up would open the failure prompt.
 */
const CANCELLED = 'Cancelled by user';
/**
 * Shown for failed requests and also for errors with an empty message, such as those thrown below
 * without words.
 */
const NOT_PAID = 'We were unable to process your payment.';

// A failed request has no words for campers.
const getMessage = (error: Error) => (!isRequestError(error) && error.message) || NOT_PAID;

/** Pays and books the displayed reservation, and opens the receipt. */
export function useConfirmAndPay(turns: OneAtATime) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const navigation = useSafeNavigation();
  const reportPurchase = useReportPurchase();
  const finishEarlier = useEarlierBooking();
  // A ref, because a secret added by a running task must count for the next press even if nothing
  // has rendered in between.
  const confirmedSecrets = useRef<string[]>([]);
  // For rendering only; the steps are chosen from the ref below.
  const [isCommitted, setIsCommitted] = useState(false);
  // What the task that runs has to know at once.
  const committed = useRef(false);

  // Has to be called afresh for every decision. With "one" pending the step is a charge, once
  // "one" is confirmed it is the commit, and after that the receipt.
  const getStep = (reservation: DisplayedReservation) =>
    getPaymentStep({
      reservationId: reservation?.id,
      pendingSecrets: reservation?.pendingChargeSecrets ?? [],
      confirmedSecrets: confirmedSecrets.current,
      isCommitted: committed.current,
      hasEmail: Boolean(selectCurrentUser(getState())?.email),
    });

  const payAndCommit = async (reservation: DisplayedReservation, address: unknown) => {
    const step = getStep(reservation);
    if (!reservation || step.type === 'refuse') throw new QuarvelError('');
    // Returning normally makes submit open the receipt again.
    if (step.type === 'showReceipt') return;
    // Read before the first wait, so that the note is written and removed under the same
    // campground.
    const campgroundId = selectDisplayedReservationCampgroundId(getState());
    if (step.type === 'charge') {
      // Must come before the charge: an earlier stay that gets booked replaces this payment, and
      // one that can't be settled stops it.
      const earlier = await finishEarlier();
      if (earlier === 'booked') return;
      if (earlier === 'unknown') throw new QuarvelError('');
      await dispatch(noteUnfinishedBooking(campgroundId, reservation.id));
      await chargeCard(step.secret, selectCurrentUser(getState()), address);
      // Recorded before the booking is tried. If that fails, the next press goes straight to the
      // commit instead of charging again.
      confirmedSecrets.current.push(step.secret);
    }
    await dispatch(postReservationCommit({ id: reservation.id }));
    committed.current = true;
    setIsCommitted(true);
    // Without a reservation id this removes the note. It isn't awaited, as the receipt needn't
    // wait for it and a failed write is caught inside.
    void dispatch(noteUnfinishedBooking(campgroundId));
    reportPurchase(reservation);
  };

  /** Gives the failure, if any. */
  const submit = async (
    values: FormValues,
    reservation = selectDisplayedReservation(getState()),
  ): Promise<Error | undefined> => {
    try {
      await payAndCommit(reservation, values.address);
    } catch (thrown) {
      const error = thrown instanceof Error ? thrown : new QuarvelError('');
      if (error.message === CANCELLED) return error;
      // Leaves out the reservation, so the one displayed at the time of the press is paid.
      const resubmit = () => void turns.run(() => submit(values));
      dispatch(
        showPrompt({
          title: 'So sorry',
          description: getMessage(error),
          leftButtonConfig: { label: 'Review Card Info' },
          rightButtonConfig: { label: 'Resubmit Payment', action: resubmit },
        }),
      );
      return error;
    }
    navigation.navigate('ReservationSuccess');
  };

  /** Whether the card has been charged for what the reservation asks. */
  const isPaid = () => {
    const { type } = getStep(selectDisplayedReservation(getState()));
    return type === 'commit' || type === 'showReceipt';
  };

  /** Whether the stay may still change. The server would ask for another payment, and keep the first one too. */
  const canChange = () => {
    if (!isPaid()) return true;
    // Finishing passes no address: the step is past the charge, the one place that uses it.
    dispatch(
      showPrompt({
        title: 'This stay is already paid for',
        description: 'Please finish your booking. You won’t be charged again.',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Finish Booking', action: () => void turns.run(() => submit({})) },
      }),
    );
    return false;
  };
  return { submit, isPaid, canChange, isCommitted };
}
