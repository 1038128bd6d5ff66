import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getTrip, getTripWaypoints } from '@/actions/fetch';
import { startFetch } from '@/actions/startFetch';
import { useFetched } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector, useAppStore } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { selectDisplayedTrip, selectIsDisplayedTripCurrentUsers } from '../state/displayedTrip';

/** Loads the displayed trip unless it is stored and the user's own, and its stops after each change of the trip. */
export function useTripLoads() {
  const { dispatch, getState } = useAppStore();
  const navigation = useSafeNavigation();
  const tripId = useAppSelector(selectDisplayedTripId);
  const trip = useAppSelector(selectDisplayedTrip);
  const fetched = useFetched(tripId ? getTrip(tripId) : null);

  const { load } = fetched;
  // A stored trip of somebody else may have changed since, and no list brings the news.
  const isOwn = useAppSelector(selectIsDisplayedTripCurrentUsers);
  useEffect(() => {
    if (!isOwn) load();
  }, [isOwn, load]);
  useEffect(() => {
    if (trip?.id) void dispatch(startFetch(getTripWaypoints(trip.id)));
  }, [dispatch, trip]);

  // The address of the screen names the trip.
  const { tripId: namedId } = useRouteParams<'TripSummaryScreen'>();
  useEffect(() => {
    if (tripId && tripId !== namedId) navigation.setParams({ tripId });
  }, [navigation, tripId, namedId]);

  useFocusEffect(
    useCallback(() => {
      // The trip was deleted, or left for the planning of another one.
      if (!selectDisplayedTripId(getState()) && navigation.canGoBack())
        navigation.dispatch(StackActions.popToTop());
    }, [getState, navigation]),
  );
  return fetched;
}
