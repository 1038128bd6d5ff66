import { NavigationService } from '@/navigation/NavigationService';
import { returnToOpenRoute } from '@/navigation/returnToOpenRoute';

interface TripAction {
  tripAction: 'add' | 'replace' | 'remove';
  tripActionTarget: object;
}

/** Goes back to the trip's map, which then does what is asked. */
export function returnToTrip(action: TripAction) {
  if (returnToOpenRoute('TripSummaryScreen', action)) return;
  NavigationService.navigate('Root', {
    screen: 'TripsTab',
    params: { screen: 'TripSummaryScreen', params: action, initial: false },
  });
}
