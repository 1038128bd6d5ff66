/*
 * Draws a card's photo at the given width with two labels laid over it: availability at the top
 * left and one booking fact at the bottom left. Which booking fact shows is decided by
 * getBookingVariant, while BookingLabel may still draw nothing if the place has no matching facts.
 * Water, dump and parking pins from search results get their own placeholder picture.
 */
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { cardStandards, Image, ScaledStyleSheet, scaleParser, View } from '@/components';
import type { ListedPlace } from '@/map/search/listedPlace';
import { BookingLabel } from './BookingLabel';
import { BOOKING_METHOD_CONFIG, type BookingLabelVariant } from './bookingLabels';

interface ListingPhotoProps {
  target: ListedPlace;
  width: number;
  showBookingDetails: boolean;
}

/**
 * Compared with the whole screen, not the card: below 400 the availability label may use its short
 * text, at exactly 400 it may not.
 */
const NARROW_SCREEN = 400;

const placeholderStyle = ScaledStyleSheet.create({ picture: { width: '86@vs', height: '100@vs' } }).picture;
const placeholders: Record<string, string | undefined> = {
  water: 'placeholder_water',
  dump: 'placeholder_dump',
  overnight_parking: 'placeholder_parking',
};

/**
 * Returns undefined for campgrounds and for pin types missing from the table, so the image gets no
 * custom placeholder.
 */
function getPlaceholder({ type, pinType }: ListedPlace) {
  const uri = type === 'locationSearchResults' && pinType ? placeholders[pinType] : undefined;
  return uri ? { uri, style: placeholderStyle } : undefined;
}

/** The photo says one thing about booking: what matters most. */
export function getBookingVariant(
  { bookingMethod, eligibleForScanning }: ListedPlace,
  showBookingDetails: boolean,
): BookingLabelVariant {
  // A known booking method wins over scanning, even when the place is eligible for both. The
  // own-key check keeps out methods without a configuration, including names that objects inherit,
  // such as "toString"; those fall through to the choice below.
  if (showBookingDetails && bookingMethod && Object.hasOwn(BOOKING_METHOD_CONFIG, bookingMethod))
    return 'bookingMethod';
  return eligibleForScanning ? 'quarvelAlerts' : 'fcfs';
}

/** The photo of a card with the labels on it. */
export function ListingPhoto({ target, width, showBookingDetails }: ListingPhotoProps) {
  const { width: screenWidth } = useSafeAreaFrame();
  // The height scales with the screen and doesn't depend on the width, so cards of different
  // widths keep photos of equal height.
  const height = scaleParser(`${cardStandards.cardImageHeight}@vs`);
  return (
    <View style={{ width, height }}>
      <Image
        uri={target.photoUrl}
        resizeMode="cover"
        customPlaceholderConfig={getPlaceholder(target)}
        style={[styles.photo, { width, height }]}
      />
      <BookingLabel
        variant="availability"
        availabilityLabel={target.availabilityLabel}
        allowTruncation={screenWidth < NARROW_SCREEN}
        containerStyle={styles.top}
        placement="listCard"
      />
      <BookingLabel
        variant={getBookingVariant(target, showBookingDetails)}
        bookingMethod={target.bookingMethod}
        eligibleForScanning={target.eligibleForScanning}
        firstComeFirstServe={target.firstComeFirstServe}
        containerStyle={styles.bottom}
        placement="listCard"
      />
    </View>
  );
}

/**
 * Both labels are positioned absolutely against the photo's wrapper, so they take no room in the
 * layout of the card.
 */
const styles = ScaledStyleSheet.create({
  // The colour stands in while the photo loads.
  photo: {
    borderRadius: '@borderRadiusSmall',
    overflow: 'hidden',
    backgroundColor: '$colors-baseNeutral',
  },
  top: { position: 'absolute', top: '@base', left: '@base' },
  bottom: { position: 'absolute', bottom: '@base', left: '@base' },
});
