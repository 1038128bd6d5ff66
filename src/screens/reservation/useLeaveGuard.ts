import { type NavigationAction, useNavigation, useNavigationState } from '@react-navigation/native';
import { useRef } from 'react';
import { useLeavePrompt } from '@/components/form/header/useLeavePrompt';
import { useHeldScreen } from '@/navigation/useHeldScreen';
import { useAppDispatch, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { readBookings } from './payment/bookings';
import { tellBooking } from './payment/tellBooking';

/** Asks before the wizard is left by any way back, and tells of money that is taken. While it pays there is none. */
export function useLeaveGuard(reservationId: string, isPaying: boolean) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const navigation = useNavigation();
  const leaving = useRef<NavigationAction>(undefined);
  const leave = () => leaving.current && navigation.dispatch(leaving.current);
  const ask = useLeavePrompt(leave);
  const isReceiptOpen = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === 'ReservationSuccess'),
  );
  useHeldScreen(!isReceiptOpen, async (action) => {
    if (isPaying) return;
    leaving.current = action;
    const bookings = await readBookings(selectCurrentUserId(getState())).catch(() => []);
    const booking = bookings.find(({ id }) => id === reservationId);
    if (booking) dispatch(tellBooking(booking, leave));
    else ask();
  });
}
