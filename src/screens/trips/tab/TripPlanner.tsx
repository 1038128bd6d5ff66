import { FetchPlaceholder, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { Trip } from '@/store/models/resources';
import { navigateNext } from '@/utils/navigateNext';
import { useNavToTripSummary } from '../hooks/useNavToTripSummary';
import { useOpenTripWizard } from '../wizard/useOpenTripWizard';
import { Carousel } from './Carousel';
import { OutlinedAction } from './OutlinedAction';
import { reportRoadTripClick } from './reportRoadTripClick';
import { SectionHeading } from './SectionHeading';
import { TripsPreviewCard } from './TripsPreviewCard';
import { useOwnTrips } from './useOwnTrips';
import { useRoutePicture } from './useRoutePicture';

const PICTURE_SIZE = 300;
const TRIP_OPENING_MS = 250;

/** The user's trips, or what one could look like, and the way to a new one. */
export function TripPlanner() {
  const navigation = useSafeNavigation();
  const { trips, fetched } = useOwnTrips();
  const getPicture = useRoutePicture(PICTURE_SIZE, PICTURE_SIZE);
  const openTrip = useNavToTripSummary();
  const openWizard = useOpenTripWizard();

  const seeAll = () => {
    reportRoadTripClick('Plan a Trip Arrrow Right', 'Plan a Trip Arrow Right');
    navigation.navigate('TripsListScreen');
  };
  const showTrip = ({ id }: Trip) => {
    reportRoadTripClick('Trip Carousel Card');
    navigateNext(() => openTrip(id), TRIP_OPENING_MS);
  };
  const planTrip = () => {
    reportRoadTripClick('Plan a Trip');
    openWizard();
  };
  return (
    <View.Column gap="medium">
      <SectionHeading
        icon="orvo"
        iconColor="$colors-baseOrange"
        title="Trip Planner"
        seeAll={
          trips.length > 0
            ? { label: 'All trips', eventID: 'plan_a_trip_chevron_right', onPress: seeAll }
            : undefined
        }
      />
      {trips.length > 0 ? (
        <Carousel data={trips} type="trips" generateImageUrl={getPicture} onItemPress={showTrip} />
      ) : (
        <View.Column paddingHorizontal="mediumLarge">
          <FetchPlaceholder
            isInline
            fetched={fetched}
            failureText="Your trips couldn’t be loaded."
            empty={<TripsPreviewCard eventID="trip_preview_card_orvo" onPress={() => openWizard()} />}
          />
        </View.Column>
      )}
      <View.Column paddingHorizontal="mediumLarge">
        <OutlinedAction icon="plus" label="Plan a Trip" eventID="plan_a_trip_orvo" onPress={planTrip} />
      </View.Column>
    </View.Column>
  );
}
