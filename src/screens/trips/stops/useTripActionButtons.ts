import { useAppStore } from '@/store/react';
import { useAddWaypointAlongSegment } from '../hooks/useAddWaypointAlongSegment';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { updateTripUI } from '../state/updateTripUI';

/** The three ways to add a stop on the leg that begins at a stop. */
export function useTripActionButtons() {
  const { dispatch, getState } = useAppStore();
  const searchAlongLeg = useAddWaypointAlongSegment();
  return (mode: string | undefined, stopId: string) => {
    if (mode === 'customStop') dispatch(updateTripUI({ activeMode: mode }));
    if (mode !== 'addFuel' && mode !== 'addStop') return;
    const stop = selectWaypointsForDisplayedTrip(getState()).find(({ id }) => id === stopId);
    if (stop) searchAlongLeg(mode === 'addFuel' ? 'fuelStations' : 'campgroundSearchResults', stop);
  };
}
