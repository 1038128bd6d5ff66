import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { getCurrentId } from '@/actions/writeQueue/serverIds';
import {
  Button,
  Card,
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  shadows,
  standardsParser,
  Text,
  useDisplayUri,
  View,
  verticalScale,
} from '@/components';
import { getFormattedDuration, getMediaItemInfo, isImage } from '@/screens/media/mediaInfo';
import { findModel, selectMediaItems } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import type { DraftMedia } from '../reviewUISlice';

interface MediaCardProps {
  mediaItem: DraftMedia;
  onDeleteMedia(item: DraftMedia): void;
  showInput(item: DraftMedia): void;
}

/** A finished upload deletes the local file that the draft still names. */
function usePicture(mediaItem: DraftMedia) {
  const id = mediaItem.id ?? mediaItem.clientId;
  const stored = useAppSelector((state) => findModel(selectMediaItems(state), id && getCurrentId(id)));
  return useDisplayUri(getMediaItemInfo(stored ?? mediaItem).mediaUrl);
}

/** A photo or video of the draft. */
export function MediaCard({ mediaItem, onDeleteMedia, showInput }: MediaCardProps) {
  const { id, caption, mediaType } = mediaItem;
  const uri = usePicture(mediaItem);
  const width = useSafeAreaFrame().width - 2 * standardsParser('mediumLarge');
  return (
    <Card border marginBottom="medium" style={styles.card}>
      <View>
        <Card.Image
          uri={uri}
          width={width}
          height={verticalScale(100)}
          disableDimensionScaling
          resizeMode="cover"
          accessibilityLabel={caption || mediaType || undefined}
        />
        <EventedTouchableOpacity
          eventID="media_delete"
          eventData={{ mediaItemId: id ?? 'unknown' }}
          accessibilityRole="button"
          accessibilityLabel={`Delete ${isImage({ mediaType }) ? 'photo' : 'video'}`}
          hitSlop={10}
          style={styles.delete}
          onPress={() => onDeleteMedia(mediaItem)}
        >
          <Icon icon="trashCan" size="mediumSmall" />
        </EventedTouchableOpacity>
        {!isImage({ mediaType }) && (
          <View style={styles.duration}>
            <Text.BodyXSmallBold fontColor="$colors-baseWhite">
              {getFormattedDuration(mediaItem as { duration?: number })}
            </Text.BodyXSmallBold>
          </View>
        )}
      </View>
      <Card.Info>
        {Boolean(caption) && (
          <Text.Body textAlign="center" marginBottom="base">
            {caption}
          </Text.Body>
        )}
        <Button.Unstyled id="add_caption_button" eventID="media_edit" onPress={() => showInput(mediaItem)}>
          <Text.BodySemiBold fontColor="$colors-interactionPrimary">
            {caption ? 'Edit caption' : 'Add a caption'}
          </Text.BodySemiBold>
        </Button.Unstyled>
      </Card.Info>
    </Card>
  );
}

const styles = ScaledStyleSheet.create({
  card: { overflow: 'hidden' },
  delete: {
    ...shadows.quarvelBoxShadow,
    position: 'absolute',
    top: '@base',
    right: '@base',
    width: '24@s',
    height: '24@s',
    borderRadius: '12@s',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseNeutral',
  },
  duration: {
    position: 'absolute',
    bottom: '@base',
    right: '@base',
    paddingHorizontal: '@base',
    borderRadius: '@borderRadiusSmall',
    backgroundColor: '$colors-baseBrown',
  },
});
