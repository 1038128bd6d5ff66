import { useAnimatedHeader } from '@/navigation/headers';
import { useAppSelector } from '@/store/react';
import { selectDisplayedReservation } from '../displayedReservation';
import { ReservationSummary } from './ReservationSummary';

const noReservation = {};

export function ReservationSummaryScreen() {
  useAnimatedHeader({ title: 'Summary', leftBack: true });
  return <ReservationSummary reservation={useAppSelector(selectDisplayedReservation) ?? noReservation} />;
}
