import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { PreviewText } from '@/components/previewText/PreviewText';
import { Markdown } from '@/components/text/Markdown';
import { MarketingInline } from '@/marketing/MarketingInline';
import { OrvoDiscountBanner } from '../discounts/OrvoDiscountBanner';
import { AlertBox } from '../features/AlertBox';
import { StateParkQuarvelAlertsCallout } from '../trip/StateParkQuarvelAlertsCallout';
import { getPlaceNotes } from './getPlaceNotes';
import { getPriceLines } from './getPriceLines';
import { ParkGuideSpot, type Sponsors } from './SponsorSpots';
import { type PlaceDetails, useCampground, useCampgroundAlerts } from './useCampground';
import { usePlaceType } from './usePlaceType';

/** What kind of place this is, what it costs and how it is reserved, in words. */
function PlaceNotes() {
  const notes = getPlaceNotes(useCampground(), usePlaceType());
  return notes.map(({ title, text }) => (
    <View.Column key={title} marginBottom="medium">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        {title}
      </Text.TitleXSmallSans>
      <Markdown>{text}</Markdown>
    </View.Column>
  ));
}

/** What a station asks for; nothing for a campground. */
function LocationPriceInfo({ location }: { location: PlaceDetails }) {
  const lines = getPriceLines(location);
  if (lines.length === 0) return null;
  const Price = location.type === 'dumpStations' ? Text.BodyBold : Text.BodySemiBold;
  return (
    <View.Column marginBottom="large" gap="small">
      <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
        PRICE INFO
      </Text.TitleXSmallSans>
      {lines.map(({ price, purpose }) => (
        <Text.Body key={purpose}>
          <Price>{price} </Price>
          {purpose}
        </Text.Body>
      ))}
    </View.Column>
  );
}

const AI_LINES = 5;
const LINES = 8;

/** The first lines about the place; the rest is one press away. */
function DetailsDescription({ onReadMore }: { onReadMore(): void }) {
  const { aiDescription, description } = useCampground();
  if (!aiDescription && !description) return null;
  return (
    <View.Column marginBottom="mediumLarge">
      {aiDescription && <MarketingInline screenType="marketingAdSpotTwelve" isAd />}
      <PreviewText
        body={aiDescription || description || ''}
        numCollapsedLines={aiDescription ? AI_LINES : LINES}
        expandable
        openDescriptionDrawer={onReadMore}
      />
    </View.Column>
  );
}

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
