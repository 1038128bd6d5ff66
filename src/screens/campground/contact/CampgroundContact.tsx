import { Text, View } from '@/components';
import { useCampground } from '../details/useCampground';
import { CampgroundContactActions } from './CampgroundContactActions';
import { getContactActions } from './getContactActions';
import { processSeasonDates } from './processSeasonDates';

interface Props {
  onCreateScan(options?: object): unknown;
}

function Heading() {
  const { bookable, phoneNumber, website, email } = useCampground();
  if (!bookable && !phoneNumber && !website && !email) return null;
  return (
    <>
      <Text.SubHeader textAlign="left" accessibilityRole="header" marginBottom="medium">
        {bookable ? 'Reservations' : 'Contact Information'}
      </Text.SubHeader>
      {bookable && (
        <>
          <Text.Body marginBottom="medium">
            For information regarding reservations, contact this campground directly
          </Text.Body>
          <Text.TitleXSmallSans textAlign="left" marginBottom="medium">
            CONTACT THIS CAMPGROUND
          </Text.TitleXSmallSans>
        </>
      )}
    </>
  );
}

/** How to reach the place of the page, and when it is open. */
export function CampgroundContact({ onCreateScan }: Props) {
  const campground = useCampground();
  const { bookable, seasonStart, seasonEnd } = campground;
  const hasContact = getContactActions(campground).length > 0;
  if (!bookable && !hasContact && !processSeasonDates(seasonStart, seasonEnd)) return null;
  return (
    <View.Column>
      <Heading />
      <CampgroundContactActions campground={campground} onCreateScan={onCreateScan} />
    </View.Column>
  );
}
