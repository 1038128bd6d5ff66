import { ActionButton, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAddToList } from '@/screens/lists/useAddToList';
import { selectIsDisplayedTripCurrentUsers } from '@/screens/trips/state/displayedTrip';
import { useAppSelector } from '@/store/react';
import { CampgroundCTAs } from '../features/CampgroundCTAs';
import { useShare } from '../share/useShare';
import { TripActions } from '../trip/TripActions';
import { useCampground } from './useCampground';
import { usePlaceType } from './usePlaceType';

const referralScreen = 'CampgroundDetails';

/** Passing the place on, and keeping it. */
function KeepingActions() {
  const campground = useCampground();
  const { isOvernight } = usePlaceType();
  const { addToList, tintColor, label } = useAddToList(campground.id, referralScreen);
  const { shareModelWithAuth } = useShare(referralScreen);
  return (
    <View.Row flexWrap="wrap" gap="medium" marginBottom="medium">
      {!isOvernight && (
        <ActionButton
          id="share"
          eventID="share_campground"
          icon="share"
          label="Share"
          onPress={() => shareModelWithAuth({ type: 'campgrounds', campground })}
        />
      )}
      <ActionButton
        id="save"
        eventID="add_campground_to_list"
        icon="heart"
        label={label}
        tintColor={tintColor}
        onPress={addToList}
      />
    </View.Row>
  );
}

/** What one can do with the place, or for the trip that it was opened from. */
export function DetailsActions({ onAddReview }: { onAddReview(): void }) {
  const campground = useCampground();
  const { isStation } = usePlaceType();
  const { tripAction } = useRouteParams<'CampgroundDetails'>();
  const isOwnTrip = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const hasTripAction = isOwnTrip && Boolean(tripAction);
  return (
    <>
      {!isStation && !hasTripAction && <CampgroundCTAs campground={campground} onAddReview={onAddReview} />}
      {hasTripAction && <TripActions tripAction={tripAction} campground={campground} />}
      {!isStation && <KeepingActions />}
    </>
  );
}
