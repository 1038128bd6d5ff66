import { useAppSelector } from '@/store/react';
import { selectTripIsUpdating } from '../state/tripUISelectors';
import { TripUpdateOverlay } from './TripUpdateOverlay';

/** Covers the displayed trip while a change of it is being saved. */
export const UpdatingOverlay = () => (
  <TripUpdateOverlay isVisible={useAppSelector(selectTripIsUpdating)} label="Updating your trip..." />
);
