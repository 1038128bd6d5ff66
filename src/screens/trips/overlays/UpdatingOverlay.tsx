import { useAppSelector } from '@/store/react';
import { selectTripIsUpdating } from '../state/tripUISelectors';
import { TripUpdateOverlay } from './TripUpdateOverlay';

/** Covers the displayed trip while a change of it is being saved. */
export function UpdatingOverlay() {
  const isUpdating = useAppSelector(selectTripIsUpdating);
  // A modal that opens while it is still closing would stay away.
  return <TripUpdateOverlay key={String(isUpdating)} isVisible={isUpdating} label="Updating your trip..." />;
}
