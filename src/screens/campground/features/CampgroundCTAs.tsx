import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { addMediaCTA, addReviewCTA } from '@/services/analytics/eventNames';
import type { PlaceDetails } from '../details/useCampground';
import { useAddCampgroundMedia } from '../media/useAddCampgroundMedia';
import { OutlinedCall } from './OutlinedCall';
import { QuarvelAlertsCallout } from './QuarvelAlertsCallout';

interface Props {
  campground: PlaceDetails;
  onAddReview(): void;
}

const eventData = { pageName: 'Campground' };

/** What a camper can do for and with a campground. */
export function CampgroundCTAs({ campground, onAddReview }: Props) {
  const navigation = useSafeNavigation();
  const addMedia = useAddCampgroundMedia(campground, 'CampgroundDetails');
  return (
    <View.Column gap="mediumSmall" marginVertical="medium">
      <View.Row gap="base">
        <Button.Primary
          eventID={addReviewCTA}
          eventData={eventData}
          testID="add_review"
          onPress={onAddReview}
          style={styles.half}
        >
          <Text.CtaButton fontColor="$colors-baseWhite">Add Review</Text.CtaButton>
        </Button.Primary>
        <Button.Primary
          id="media"
          eventID={addMediaCTA}
          eventData={eventData}
          onPress={() => addMedia()}
          style={styles.half}
        >
          <Text.CtaButton fontColor="$colors-baseWhite">Add Photo</Text.CtaButton>
        </Button.Primary>
      </View.Row>
      <OutlinedCall
        icon="tripsVehicle"
        label="Add to Trip"
        eventID="road_trip"
        eventData={{ clickLabel: 'Add to Trip', ...eventData }}
        onPress={() => navigation.navigate('TripsTab', { screen: 'Trips' })}
      />
      <QuarvelAlertsCallout />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ half: { flex: 1 } });
