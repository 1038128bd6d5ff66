import { Button, ScaledStyleSheet, Text } from '@/components';
import { OrvoDiscountBanner } from '../discounts/OrvoDiscountBanner';
import { AlertBox } from '../features/AlertBox';
import { StateParkQuarvelAlertsCallout } from '../trip/StateParkQuarvelAlertsCallout';
import { DetailsDescription } from './DetailsDescription';
import { LocationPriceInfo } from './LocationPriceInfo';
import { PlaceNotes } from './PlaceNotes';
import { ParkGuideSpot, type Sponsors } from './SponsorSpots';
import { useCampground, useCampgroundAlerts } from './useCampground';
import { usePlaceType } from './usePlaceType';

interface Props {
  sponsors: Sponsors;
  onReadMore(): void;
  navigateToEdit(): void;
}

/** Companies that run many campgrounds and have a discount programme of their own. */
const programOperators = [45, 46];

/** What there is to know before one reads on: savings, warnings, the place in words and what it costs. */
export function DetailsOverview({ sponsors, onReadMore, navigateToEdit }: Props) {
  const campground = useCampground();
  const alerts = useCampgroundAlerts();
  const { isStation } = usePlaceType();
  const { id = '', type, bookable, bookingMethod, partner, claimed } = campground;
  const isClaimed = type === 'campgrounds' && claimed;
  const isELS = programOperators.includes(Number(campground.operatorId));
  return (
    <>
      {(bookable || isELS) && (
        <OrvoDiscountBanner partner={partner} bookingMethod={bookingMethod} isELS={isELS} />
      )}
      {!isStation && alerts && alerts.length > 0 && <AlertBox id={id} alerts={alerts} />}
      <DetailsDescription onReadMore={onReadMore} />
      <LocationPriceInfo location={campground} />
      {!isClaimed && (
        <Button.Outline eventID="campground_edit_nav" onPress={navigateToEdit} style={styles.edit}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">Suggest an Edit</Text.CtaButton>
        </Button.Outline>
      )}
      <PlaceNotes />
      <ParkGuideSpot collections={sponsors.collections} />
      <StateParkQuarvelAlertsCallout />
    </>
  );
}

const styles = ScaledStyleSheet.create({ edit: { alignSelf: 'flex-start', marginBottom: '@mediumLarge' } });
