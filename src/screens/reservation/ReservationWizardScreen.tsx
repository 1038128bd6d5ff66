import { useState } from 'react';
import { View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useAppSelector } from '@/store/react';
import { selectDisplayedReservationId } from '@/store/ui/uiSelectors';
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
  // Below the receipt of an earlier booking there is nothing left to enter.
  const [openedId] = useState(useAppSelector(selectDisplayedReservationId));
  if (!reservation || reservation.id !== openedId || getWizardSteps(reservation).length === 0)
    return <NoReservation />;
  return <ReservationWizard reservation={reservation} />;
}
