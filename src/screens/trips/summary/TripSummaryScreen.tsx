import { cutOff, type Fetched, FetchPlaceholder, Icon, Text, View } from '@/components';
import { NavContainer } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { useAppSelector } from '@/store/react';
import { UpdatingOverlay } from '../overlays/UpdatingOverlay';
import { selectDisplayedTrip } from '../state/displayedTrip';
import { TripOnMap } from './TripOnMap';
import { useTripAction } from './useTripAction';
import { useTripLoads } from './useTripLoads';

/** Stands in the place of a trip that is not there yet, or can't be had. */
function MissingTrip({ fetched }: { fetched: Fetched }) {
  const { goBack } = useSafeNavigation();
  return (
    <>
      <NavContainer>
        <NavContainer.NavButtonContainer>
          <Icon icon="chevronLeft" size="medium" accessibilityLabel="Back" onPress={() => goBack()} />
        </NavContainer.NavButtonContainer>
      </NavContainer>
      <View.Column flex={1} justifyContent="center" padding="mediumLarge">
        <FetchPlaceholder
          fetched={fetched}
          failureText="The trip couldn’t be loaded."
          empty={fetched.state === 'missing' && <Text.Body textAlign="center">This trip is gone.</Text.Body>}
        />
      </View.Column>
    </>
  );
}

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
