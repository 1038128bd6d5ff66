import { useCallback } from 'react';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { updateTripUI } from '../state/updateTripUI';

/** Opens a trip on its map, above the first screen of the Trips tab. */
export function useNavToTripSummary() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  return useCallback(
    (tripId: string, isNewTrip?: boolean) => {
      dispatch(updateUI({ displayedTripId: tripId }));
      if (!isNewTrip) dispatch(updateTripUI({ activeMode: 'summary' }));
      navigation.navigate('TripsTab', { screen: 'Trips' });
      setTimeout(() =>
        navigation.navigate('TripsTab', { screen: 'TripSummaryScreen', params: { isNewTrip } }),
      );
    },
    [dispatch, navigation],
  );
}
