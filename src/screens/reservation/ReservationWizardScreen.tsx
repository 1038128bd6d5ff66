import { View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useAppSelector } from '@/store/react';
import { selectDisplayedReservation } from './displayedReservation';
import { getWizardSteps } from './getWizardSteps';
import { ReservationWizard } from './ReservationWizard';

function NoReservation() {
  useAnimatedHeader({ title: 'Reservation', leftBack: true });
  return <View.Column flex backgroundColor="$colors-baseWhite" />;
}

/** Books the displayed reservation step by step. */
export function ReservationWizardScreen() {
  const reservation = useAppSelector(selectDisplayedReservation);
  if (!reservation || getWizardSteps(reservation).length === 0) return <NoReservation />;
  // Another reservation is another payment.
  return <ReservationWizard key={reservation.id} reservation={reservation} />;
}
