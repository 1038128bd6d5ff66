/*
 * Tells the user that the place picked in the search is listed already, shows its card and offers
 * a review in place of a new listing. The id and name arrive as route params, and the record is
 * read from the store.
 */
import { useState } from 'react';
import { Text, View } from '@/components';
import { toListedPlace } from '@/map/search/listedPlace';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { SearchListCard } from '@/screens/search/listingCard';
import { locationAddAlreadyListedView } from '@/services/analytics/eventNames';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { StepBody } from '../StepBody';
import { useLocationModel } from '../save/useLocationModel';
import { useStepView } from '../useStepView';

/** The place exists: it can be reviewed instead. */
export function AlreadyListed() {
  // The name comes along with the id so that the title has something to show even if the store has
  // no record.
  const { alreadyListedCampgroundId: campgroundId, name } = useRouteParams<'AlreadyListed'>();
  const { navToAddReview } = useNavToEditReview();
  // StartBySearching dispatches the fetch of this campground before it comes here. Without a
  // record the card is left out, but the review button still works, as it needs only the id.
  const campground = useLocationModel({ locationId: campgroundId, locationType: 'campgrounds' });
  const [footerHeight, setFooterHeight] = useState(0);
  useFocus('AlreadyListed');
  useStepView(locationAddAlreadyListedView);
  return (
    <View.Column flex>
      <StepBody footerHeight={footerHeight}>
        <View.Column paddingVertical="mediumLarge">
          <Text.Title accessibilityRole="header">
            <Text.TitleItalic>{campground?.name ?? name}</Text.TitleItalic>
            {' is already on The Quarvel!'}
          </Text.Title>
        </View.Column>
        {campground && (
          <SearchListCard
            target={toListedPlace(campground)}
            showBookingDetails
            showCity
            showPhotoCountInsteadOfPrice
          />
        )}
      </StepBody>
      <AddEditWizardFooter
        backButton
        buttonText="Leave a Review"
        onPress={() => navToAddReview({ campgroundId, referralScreen: 'AlreadyListed' })}
        getFooterHeight={setFooterHeight}
      />
    </View.Column>
  );
}
