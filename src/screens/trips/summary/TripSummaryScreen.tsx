import { cutOff, View } from '@/components';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { useAppSelector } from '@/store/react';
import { UpdatingOverlay } from '../overlays/UpdatingOverlay';
import { selectDisplayedTrip } from '../state/displayedTrip';
import { MissingTrip } from './MissingTrip';
import { TripOnMap } from './TripOnMap';
import { useTripAction } from './useTripAction';
import { useTripLoads } from './useTripLoads';

/** The displayed trip on its map, where its stops are added, replaced and removed. */
export function TripSummaryScreen() {
  const trip = useAppSelector(selectDisplayedTrip);
  const fetched = useTripLoads();
  useTripAction();
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={cutOff}>
      {/* A link may open another trip on the same screen. */}
      {trip ? <TripOnMap key={trip.id} trip={trip} /> : <MissingTrip fetched={fetched} />}
      <UpdatingOverlay />
      <YourOfflineIndicator />
    </View.Column>
  );
}
