import { useCallback } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { updateTripUI } from '../state/updateTripUI';

/** Opens a trip on its map, above the first screen of the Trips tab. */
export function useNavToTripSummary() {
  const dispatch = useAppDispatch();
  return useCallback(
    (tripId: string, isNewTrip?: boolean) => {
      dispatch(updateUI({ displayedTripId: tripId }));
      if (!isNewTrip) dispatch(updateTripUI({ activeMode: 'summary' }));
      // Not through the screen's own navigation: the wizard is gone by the second step.
      NavigationService.navigate('Root', { screen: 'TripsTab', params: { screen: 'Trips' } });
      setTimeout(() =>
        NavigationService.navigate('Root', {
          screen: 'TripsTab',
          // The tab may not have been open before.
          params: { screen: 'TripSummaryScreen', params: { tripId, isNewTrip }, initial: false },
        }),
      );
    },
    [dispatch],
  );
}
