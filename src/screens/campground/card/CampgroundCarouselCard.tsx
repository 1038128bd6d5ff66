import { Card, EventedTouchableOpacity, Image, Rating, ScaledStyleSheet, Text, View } from '@/components';
import { CAMPGROUND_CARD_HEIGHT, PinTypeLabels } from '@/map/carousel/constants';
import { useCarouselCardWidth } from '@/map/carousel/useCarouselCardWidth';
import type { ListedPlace } from '@/map/search/listedPlace';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { AddToListsButton } from './AddToListsButton';
import { CloseCarouselButton } from './CloseCarouselButton';

interface Props {
  result: ListedPlace;
  onPress(result: ListedPlace): unknown;
  singleCardMode?: boolean;
  onClose?(): void;
}

const OVERNIGHT_PARKING = 'overnight_parking';
const isStation = (pinType?: string | null) => pinType === 'water' || pinType === 'dump';

const getPinType = ({ pinType, type, detailedCategory }: ListedPlace) =>
  pinType || (type === 'campgrounds' ? detailedCategory : undefined);

function RatingLine({ rating, reviewsCount }: ListedPlace) {
  if (!hasCampgroundRatings(rating)) return <Text.BodyXSmall>Be the first to review!</Text.BodyXSmall>;
  return <Rating rating={rating} size="medium" reviewCount={reviewsCount} labelMargin="small" />;
}

export const getPinPicture = (pinType: string) =>
  pinType === OVERNIGHT_PARKING ? 'pin_parking' : `pin_${pinType}`;

function PinTag({ pinType }: { pinType: string }) {
  return (
    <View.Row
      alignSelf="flex-start"
      alignItems="center"
      backgroundColor="$colors-baseNeutral"
      borderRadius="borderRadiusSmall"
      padding="small"
      gap="small"
    >
      <Image uri={getPinPicture(pinType)} width={16} height={16} scaleVertically resizeMode="contain" />
      <Text.BodyXSmall numberOfLines={1} flexShrink>
        {PinTypeLabels[pinType]}
      </Text.BodyXSmall>
    </View.Row>
  );
}

/** A place on the map: the card opens its page, the buttons beside it save or close it. */
export function CampgroundCarouselCard({ result, onPress, singleCardMode, onClose }: Props) {
  const { cardWidth } = useCarouselCardWidth(singleCardMode);
  const pinType = getPinType(result);
  const photoUrl = isStation(pinType) ? undefined : result.photoUrl;
  const isSavable = !isStation(pinType) && pinType !== OVERNIGHT_PARKING;
  return (
    <Card shadow style={styles.card}>
      <EventedTouchableOpacity
        testID="map_card"
        eventID="carousel_card_click"
        eventData={{ campgroundId: result.id }}
        activeOpacity={1}
        onPress={() => onPress(result)}
        style={styles.content}
      >
        <View.Column
          flex={1}
          justifyContent="space-between"
          style={[styles.text, !photoUrl && styles.besideButtons]}
        >
          <View.Column gap="small">
            <Text.TitleXSmall textAlign="left" numberOfLines={1} applyAndroidLineHeightFix>
              {result.name}
            </Text.TitleXSmall>
            {!isStation(pinType) && <RatingLine {...result} />}
          </View.Column>
          {pinType && <PinTag pinType={pinType} />}
        </View.Column>
        {photoUrl && (
          <Image uri={photoUrl} resizeMode="cover" style={[styles.photo, { width: cardWidth / 2.75 }]} />
        )}
      </EventedTouchableOpacity>
      <View.Column justifyContent="space-between" style={styles.buttons}>
        <CloseCarouselButton size="mediumLarge" onCloseOverride={onClose} />
        {isSavable && <AddToListsButton size="mediumLarge" campgroundId={result.locationId} />}
      </View.Column>
    </Card>
  );
}

const styles = ScaledStyleSheet.create({
  card: { height: CAMPGROUND_CARD_HEIGHT, width: '100%' },
  content: { flex: 1, flexDirection: 'row' },
  text: { paddingTop: '8@vs', paddingBottom: '12@vs', paddingLeft: '12@vs', paddingRight: '@small' },
  besideButtons: { paddingRight: '@xLarge' },
  photo: {
    height: CAMPGROUND_CARD_HEIGHT,
    borderTopRightRadius: '@borderRadiusMedium',
    borderBottomRightRadius: '@borderRadiusMedium',
  },
  buttons: {
    position: 'absolute',
    top: '@base',
    bottom: '@base',
    // Its buttons keep room for a label beside them.
    right: 0,
    pointerEvents: 'box-none',
  },
});
