import { useRoute } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native';
import { Button, colorParser, Image, Rating, ScaledStyleSheet, Text, View } from '@/components';
import { PlainScreen } from '@/navigation/PlainScreen';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { useCampgroundLoginGate } from './useCampgroundLoginGate';
import { type PlaceParams, usePlace } from './usePlace';

function Missing({ isLoading, retry }: { isLoading: boolean; retry(): unknown }) {
  if (isLoading)
    return <ActivityIndicator color={colorParser('$colors-baseGray')} accessibilityLabel="Loading" />;
  return (
    <View.Column alignItems="center" gap="medium">
      <Text.Body textAlign="center">This place can’t be shown right now.</Text.Body>
      <Button.Primary id="retry" onPress={retry}>
        <Text.CtaButton fontColor="$colors-baseWhite">Retry</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}

/** A place: its name, photo and rating. */
export function CampgroundDetailsScreen() {
  useCampgroundLoginGate();
  const { place, isLoading, refresh } = usePlace((useRoute().params ?? {}) as PlaceParams);
  if (!place) {
    return (
      <PlainScreen title="">
        <View.Column flex={1} justifyContent="center" padding="mediumLarge">
          <Missing isLoading={isLoading} retry={refresh} />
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
