/*
 * Looks for a stay at the displayed campground that was paid for earlier, has it booked and puts
 * it on display. The payment hook asks before it charges a card, and the effect asks once when a
 * user signs in on the way. Both open the receipt only on "booked".
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { selectDisplayedReservationCampgroundId, selectDisplayedReservationId } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import type { OneAtATime } from '../wizard/useOneAtATime';
import { finishEarlierBooking } from './unfinishedBookings';

/** Finishes a booking that the user has paid for before, and displays it in place of the open one. */
export function useEarlierBooking() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  // Kept stable, since the effect below depends on it. The ids are read from the store when it
  // runs.
  return useCallback(async () => {
    const campgroundId = selectDisplayedReservationCampgroundId(getState());
    // Passed along so that a note about the open reservation itself doesn't count as an earlier
    // stay.
    const openId = selectDisplayedReservationId(getState());
    const { status, id } = await dispatch(finishEarlierBooking(campgroundId, openId));
    if (status === 'booked') {
      // Comes before the return, because callers go on to the receipt of whatever is displayed.
      dispatch(updateUI({ displayedReservationId: id }));
      dispatch(
        showPrompt({
          title: 'You had already paid for a stay here',
          description: 'That stay is booked now. You haven’t been charged again.',
          rightButtonConfig: { label: 'Okay' },
        }),
      );
    }
    return status;
  }, [dispatch, getState]);
}

/** Whoever signs in on the way may have paid for a stay here before: they see its receipt instead. */
export function useEarlierBookingAfterSignIn({ run }: OneAtATime) {
  const userId = useAppSelector(selectCurrentUserId);
  const isFocused = useIsFocused();
  const navigation = useSafeNavigation();
  const finishEarlier = useEarlierBooking();
  // Starts with the present user, so somebody already signed in on arrival isn't asked for.
  const askedFor = useRef(userId);
  useEffect(() => {
    if (!isFocused || !userId || askedFor.current === userId) return;
    // Set before the task starts, so a rerun of the effect, say on regained focus, doesn't ask
    // again for the same user.
    askedFor.current = userId;
    void run(async () => {
      if ((await finishEarlier()) === 'booked') navigation.navigate('ReservationSuccess');
    });
  }, [isFocused, userId, run, finishEarlier, navigation]);
}
