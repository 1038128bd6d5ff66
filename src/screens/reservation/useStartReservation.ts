import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Begins the booking of the place whose page is open. */
export function useStartReservation() {
  const navigation = useSafeNavigation();
  return {
    startReservation: () => navigation.navigate('ReservationWizard'),
    loadingReservation: false,
    /** This version of the app is too old to book. */
    disableBookings: false,
  };
}
