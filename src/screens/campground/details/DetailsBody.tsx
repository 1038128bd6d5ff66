import type { LayoutChangeEvent } from 'react-native';
import { Button, ScaledStyleSheet, Text } from '@/components';
import { OrvoDiscountBanner } from '../discounts/OrvoDiscountBanner';
import { AlertBox } from '../features/AlertBox';
import { CampgroundMediaHeader } from '../media/CampgroundMediaHeader';
import { StateParkQuarvelAlertsCallout } from '../trip/StateParkQuarvelAlertsCallout';
import { DetailsDescription } from './DetailsDescription';
import { DetailsHeading } from './DetailsHeading';
import { DetailsSections } from './DetailsSections';
import { LocationPriceInfo } from './LocationPriceInfo';
import { PageColumn } from './PageColumn';
import { PlaceNotes } from './PlaceNotes';
import { ParkGuideSpot, type Sponsors, TopSponsorSpots } from './SponsorSpots';
import { useCampground, useCampgroundAlerts, useCampgroundMedia } from './useCampground';
import { useIsPainted } from './useIsPainted';
import { usePlaceType } from './usePlaceType';

interface Props {
  hasMedia: boolean;
  sponsors: Sponsors;
  onMediaLayout(event: LayoutChangeEvent): void;
  onNameLayout(event: LayoutChangeEvent): void;
  onReadMore(): void;
  navigateToEdit(): void;
}

/** Companies that run many campgrounds and have a discount programme of their own. */
const programOperators = [45, 46];

/** A place's page from the photos to the reviews. The overview comes first: it is what a camper decides by. */
export function DetailsBody(props: Props) {
  const { hasMedia, sponsors, onMediaLayout, onNameLayout, onReadMore, navigateToEdit } = props;
  const campground = useCampground();
  const alerts = useCampgroundAlerts();
  const media = useCampgroundMedia();
  const { isStation } = usePlaceType();
  const { id = '', type, bookable, bookingMethod, partner } = campground;
  const isClaimed = type === 'campgrounds' && Boolean(campground.claimed);
  const isELS = programOperators.includes(Number(campground.operatorId));
  const isPainted = useIsPainted();
  return (
    <>
      <CampgroundMediaHeader
        hasMedia={hasMedia}
        isInstant={bookingMethod === 'instant'}
        media={media}
        onSubHeaderLayout={onMediaLayout}
      />
      <TopSponsorSpots {...sponsors} />
      <PageColumn testID="campground_overview">
        <DetailsHeading onNameLayout={onNameLayout} />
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
      </PageColumn>
      {isPainted && <DetailsSections navigateToEdit={navigateToEdit} />}
    </>
  );
}

const styles = ScaledStyleSheet.create({ edit: { alignSelf: 'flex-start', marginBottom: '@mediumLarge' } });
