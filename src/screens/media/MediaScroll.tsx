import { FlatList } from 'react-native';
import { EventedTouchableOpacity, ScaledStyleSheet, scaleParser } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { PROFILE_MEDIA_ITEM_COUNT } from '@/utils/counts';
import { Media } from './Media';
import type { SubjectType } from './useSubject';

interface Props {
  type: SubjectType;
  media: JoinedMediaItem[];
  /** All of them, in a strip that scrolls. */
  displayAll: boolean;
  reviewId?: string;
}

const getId = ({ id }: JoinedMediaItem) => id;

/** A row of small previews. */
export function MediaScroll({ type, media, displayAll, reviewId }: Props) {
  const navigation = useSafeNavigation();
  if (media.length === 0) return null;
  const side = scaleParser('110@s');
  const lastIndex = (displayAll ? media.length : PROFILE_MEDIA_ITEM_COUNT) - 1;
  return (
    <FlatList
      horizontal
      scrollEnabled={displayAll}
      showsHorizontalScrollIndicator={false}
      // A user may have hundreds.
      initialNumToRender={6}
      data={media}
      keyExtractor={getId}
      renderItem={({ item: mediaItem, index }) => (
        <EventedTouchableOpacity
          eventID="media_viewer_open"
          eventData={{ mediaItemId: mediaItem.id }}
          onPress={() =>
            navigation.navigate('MediaViewer', { type, activeMediaItemId: mediaItem.id, reviewId })
          }
          style={index < lastIndex && styles.spaced}
        >
          <Media mediaItem={mediaItem} isPreview width={side} height={side} containerStyle={styles.tile} />
        </EventedTouchableOpacity>
      )}
    />
  );
}

const styles = ScaledStyleSheet.create({
  spaced: { marginRight: '@small' },
  tile: { borderRadius: '@borderRadiusSmall', overflow: 'hidden' },
});
