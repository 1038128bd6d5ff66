/*
 * Shows a saved list as a card with up to one large picture and smaller ones beside it, above the
 * title and the number of campgrounds. Photos works out its sizes from the window instead of
 * measuring itself, which is why the card has to know the gutter its surroundings leave.
 */
import pluralize from 'pluralize';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import {
  Card,
  cardStandards,
  EventedTouchableOpacity,
  Image,
  ScaledStyleSheet,
  type SpacingName,
  standardsParser,
  Text,
  View,
  verticalScale,
  Written,
} from '@/components';
import type { JoinedList } from '@/store/models/selectors';
import { getListPhotos } from './getListPhotos';

interface Props {
  list: JoinedList;
  /** What is left free at each side of the card. */
  gutter?: SpacingName;
  viewList(): void;
}

/**
 * Share of the width that the first picture takes when there are others.
 */
const MAIN_SHARE = 0.65;

function Photos({ urls, gutter }: { urls: string[]; gutter: SpacingName }) {
  const frame = useSafeAreaFrame();
  // The gutter counts twice, once for each side, and has to match the real space around the card,
  // or the pictures won't fit it.
  const width = frame.width - 2 * standardsParser(gutter);
  const height = verticalScale(cardStandards.cardImageHeight);
  const [main, ...others] = urls;
  // Only this width is rounded; the others get the remainder, so no gap opens. Of 360, the first
  // takes 234 and the others 126. Each of those is half as high, so two fill the column.
  const mainWidth = others.length > 0 ? Math.round(width * MAIN_SHARE) : width;
  // The sizes are final already, so Image must not scale them a second time.
  const sized = { disableDimensionScaling: true, resizeMode: 'cover' } as const;
  return (
    <View.Row style={[styles.photos, { height }]}>
      <Image {...sized} uri={main} width={mainWidth} height={height} />
      {others.length > 0 && (
        <View.Column>
          {others.map((url) => (
            <Image key={url} {...sized} uri={url} width={width - mainWidth} height={height / 2} />
          ))}
        </View.Column>
      )}
    </View.Row>
  );
}

/** One saved list, with pictures of what is in it. */
export function ListCard({ list, gutter = 'mediumLarge', viewList }: Props) {
  // A missing count reads "0 Campgrounds", and a count of 1 takes the singular.
  const { id: listId, title, itemsCount } = list;
  return (
    <EventedTouchableOpacity eventID="navigate_to_list" eventData={{ listId }} onPress={viewList}>
      <Card border>
        <Photos urls={getListPhotos(list)} gutter={gutter} />
        <Card.Info>
          <Text.BodyBold textAlign="left" numberOfLines={2}>
            <Written text={title} />
          </Text.BodyBold>
          <Text.BodySmall textAlign="left">{pluralize('Campground', itemsCount ?? 0, true)}</Text.BodySmall>
        </Card.Info>
      </Card>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  photos: {
    borderTopLeftRadius: '@borderRadiusMedium',
    borderTopRightRadius: '@borderRadiusMedium',
    overflow: 'hidden',
  },
});
