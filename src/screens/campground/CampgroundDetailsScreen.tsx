import { FetchPlaceholder, Image, Rating, ScaledStyleSheet, Text, View } from '@/components';
import { PlainScreen } from '@/navigation/PlainScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { useCampgroundLoginGate } from './useCampgroundLoginGate';
import { usePlace } from './usePlace';

/** What a link names need not be there. */
const noSuchPlace = (
  <View.Column alignItems="center" gap="base">
    <Text.Title accessibilityRole="header">This place isn’t here</Text.Title>
    <Text.Body textAlign="center">The link may be out of date, or the place is no longer listed.</Text.Body>
  </View.Column>
);

/** A place: its name, photo and rating. */
export function CampgroundDetailsScreen() {
  useCampgroundLoginGate();
  const { place, fetched } = usePlace(useRouteParams<'CampgroundDetails'>());
  if (!place) {
    return (
      <PlainScreen title="">
        <View.Column flex={1} justifyContent="center" padding="mediumLarge">
          <FetchPlaceholder
            fetched={fetched}
            empty={noSuchPlace}
            failureText="This place couldn’t be loaded."
          />
        </View.Column>
      </PlainScreen>
    );
  }
  const { name, photoUrl, rating, reviewsCount } = place;
  return (
    <PlainScreen title="">
      <Image uri={photoUrl} resizeMode="cover" fitPlaceholderToSize style={styles.photo} />
      <View.Column padding="medium" gap="base">
        <Text.Title textAlign="left" accessibilityRole="header">
          {name}
        </Text.Title>
        {hasCampgroundRatings(rating) ? (
          <Rating rating={rating ?? 0} size="medium" reviewCount={reviewsCount ?? undefined} />
        ) : (
          <Text.BodySmall textAlign="left">Be the first to review!</Text.BodySmall>
        )}
      </View.Column>
    </PlainScreen>
  );
}

const styles = ScaledStyleSheet.create({ photo: { width: '100%', height: '220@vs' } });
