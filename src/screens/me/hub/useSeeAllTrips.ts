import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUser, selectCurrentUserTrips } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { navigateNext } from '@/utils/navigateNext';

/** The way from the hub to the list of trips, for who has more than one. */
export function useSeeAllTrips() {
  const navigation = useSafeNavigation();
  const user = useAppSelector(selectCurrentUser);
  const hasSeveral = useAppSelector(selectCurrentUserTrips).length > 1;
  if (!hasSeveral) return undefined;

  const goTo = (screen: 'Trips' | 'TripsListScreen') =>
    navigation.navigate('Root', { screen: 'TripsTab', params: { screen } });
  return {
    actionText: `See All ${user?.tripsCount ?? 0}`,
    action() {
      // The list then has the tab's first screen beneath it.
      goTo('Trips');
      navigateNext(() => goTo('TripsListScreen'), 0);
    },
  };
}
