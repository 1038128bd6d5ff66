import { ActionButton, View } from '@/components';
import { useAddToList } from '@/screens/lists/useAddToList';
import { useShare } from '../share/useShare';
import { useCampground } from './useCampground';
import { usePlaceType } from './usePlaceType';

const referralScreen = 'CampgroundDetails';

/** Passing the place on, and keeping it. */
export function DetailsActions() {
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
