import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { readableColumn } from '@/components/theme';
import { useCreateScan } from '@/screens/alerts/useCreateScan';
import { CampgroundFieldReport } from '@/screens/field-report/CampgroundFieldReport';
import { CampgroundAccess } from '../access/CampgroundAccess';
import { CampgroundAccommodations } from '../access/CampgroundAccommodations';
import { CampgroundConnectivity } from '../connectivity/CampgroundConnectivity';
import { CampgroundContact } from '../contact/CampgroundContact';
import { DetoursWidget } from '../detours/DetoursWidget';
import { OrvoDiscountBanner } from '../discounts/OrvoDiscountBanner';
import { AlertBox } from '../features/AlertBox';
import { CampgroundFeatures } from '../features/CampgroundFeatures';
import { FeaturesPreview } from '../features/FeaturesPreview';
import { LocationInformation } from '../location/LocationInformation';
import { CampgroundMediaHeader } from '../media/CampgroundMediaHeader';
import { CampgroundPermit } from '../media/CampgroundPermit';
import { CampgroundReviews } from '../reviews/CampgroundReviews';
import { StateParkQuarvelAlertsCallout } from '../trip/StateParkQuarvelAlertsCallout';
import { DetailsDescription } from './DetailsDescription';
import { DetailsHeading } from './DetailsHeading';
import { LocationPriceInfo } from './LocationPriceInfo';
import { PlaceNotes } from './PlaceNotes';
import { ParkGuideSpot, type Sponsors, TopSponsorSpots } from './SponsorSpots';
import { useCampground, useCampgroundAlerts, useCampgroundMedia } from './useCampground';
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

/**
 * A stretch of the page. Phones keep what is being read in its place while something arrives above it, as long as that
 * is another child of the scroll view.
 */
const PageColumn = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <View style={readableColumn}>
    <View.Column marginHorizontal="mediumLarge" testID={testID}>
      {children}
    </View.Column>
  </View>
);

/** Every section of a place's page in its order. Most read the place themselves and decide whether they show. */
export function DetailsBody(props: Props) {
  const { hasMedia, sponsors, onMediaLayout, onNameLayout, onReadMore, navigateToEdit } = props;
  const campground = useCampground();
  const alerts = useCampgroundAlerts();
  const media = useCampgroundMedia();
  const createScan = useCreateScan();
  const { locationType, isStation, isOvernight } = usePlaceType();
  const { id = '', type, bookable, bookingMethod, partner } = campground;
  const isCampground = type === 'campgrounds';
  const isClaimed = isCampground && Boolean(campground.claimed);
  const isELS = programOperators.includes(Number(campground.operatorId));
  const isFullCampground = !isStation && !isOvernight;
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
      {isCampground && (
        <>
          <PageColumn>
            <DetoursWidget campgroundId={id} isClaimed={isClaimed} />
          </PageColumn>
          <PageColumn>
            <View.Divider marginTop={isClaimed ? 'none' : 'large'} />
            <LocationInformation campground={campground} locationType={locationType} />
            <View.Divider />
          </PageColumn>
        </>
      )}
      <PageColumn>
        {/* The space between sections that may or may not show. */}
        <View.Column gap="largeSmall" marginVertical="largeSmall">
          {!isStation && <CampgroundPermit />}
          <CampgroundContact onCreateScan={createScan} />
          {isFullCampground && (
            <>
              <CampgroundAccess navigateToEdit={navigateToEdit} />
              <CampgroundConnectivity />
            </>
          )}
          {!isStation && <CampgroundFieldReport />}
          {isFullCampground && (
            <>
              <CampgroundAccommodations />
              <CampgroundFeatures navigateToEdit={navigateToEdit} />
            </>
          )}
        </View.Column>
        <View.Divider />
        {!isCampground && (
          <>
            <LocationInformation campground={campground} locationType={locationType} />
            <View.Divider />
          </>
        )}
      </PageColumn>
      {isStation ? (
        <PageColumn>
          <FeaturesPreview navigateToEdit={navigateToEdit} />
        </PageColumn>
      ) : (
        <View style={readableColumn}>
          <CampgroundReviews />
        </View>
      )}
    </>
  );
}

const styles = ScaledStyleSheet.create({ edit: { alignSelf: 'flex-start', marginBottom: '@mediumLarge' } });
