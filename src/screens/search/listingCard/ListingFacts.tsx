/*
 * Builds the text lines of a card below the name: the region line as a plain string, and the row
 * with the rating beside either the price or the number of photos.
 */
import pluralize from 'pluralize';
import { Rating, Text, View } from '@/components';
import type { ListedPlace } from '@/map/search/listedPlace';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { PricePerNight } from './PricePerNight';

interface ListingFactsProps {
  target: ListedPlace;
  showPhotoCountInsteadOfPrice: boolean;
}

/**
 * Water and dump stations get no facts row at all; the pinType counts for search results only.
 */
const isStation = ({ type, pinType }: ListedPlace) =>
  type === 'locationSearchResults' && (pinType === 'water' || pinType === 'dump');

/**
 * With showCity, a campground in Moab, Utah gives "Moab, Utah". An empty part is dropped along
 * with its comma, and with neither part the result is an empty string.
 */
export function getRegionLine(target: ListedPlace, showCity: boolean): string {
  const region = target.administrativeArea || target.regionName;
  const city = showCity && target.type === 'campgrounds' ? target.city : undefined;
  return [city, region].filter(Boolean).join(', ');
}

/** The last line of a card: rating, and price or photos. */
export function ListingFacts({ target, showPhotoCountInsteadOfPrice }: ListingFactsProps) {
  // A place without a usable rating gets the invitation to review instead. In photo mode, 1 gives
  // "1 photo" and 3 gives "3 photos", while 0 or an unknown count shows nothing.
  if (isStation(target)) return null;
  const { rating, reviewsCount, photosCount, priceLow, priceHigh } = target;
  return (
    <View.Row marginTop="base" alignItems="center">
      <View.Column flex={!showPhotoCountInsteadOfPrice}>
        {hasCampgroundRatings(rating) ? (
          <Rating
            rating={rating}
            size="medium"
            reviewCount={reviewsCount}
            shouldApplyLabelFlex={!showPhotoCountInsteadOfPrice}
          />
        ) : (
          <Text.BodyXSmall>Be the first to review!</Text.BodyXSmall>
        )}
      </View.Column>
      {!showPhotoCountInsteadOfPrice && <PricePerNight priceLow={priceLow} priceHigh={priceHigh} />}
      {showPhotoCountInsteadOfPrice && Boolean(photosCount) && (
        <Text.BodyXSmall marginLeft="mediumSmall">{pluralize('photo', photosCount, true)}</Text.BodyXSmall>
      )}
    </View.Row>
  );
}
