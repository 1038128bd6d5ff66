import { memo } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, View } from '@/components';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { Media } from '../Media';

interface Props {
  item: JoinedMediaItem;
  imageContainerHeight: number;
  isActive: boolean;
  /** Near enough to the current page to be loaded with it. */
  shouldPreload: boolean;
}

/** One page of the viewer. */
export const MediaViewerItem = memo(function MediaViewerItem({
  item,
  imageContainerHeight,
  isActive,
  shouldPreload,
}: Props) {
  const { width } = useSafeAreaFrame();
  const height =
    item.width && item.height ? Math.round((width * item.height) / item.width) : imageContainerHeight;
  return (
    <View style={[styles.page, { width, height: imageContainerHeight }]}>
      {(shouldPreload || isActive) && (
        <Media
          mediaItem={item}
          width={width}
          height={height}
          playable
          stopPlaying={!isActive}
          resizeMode="contain"
          priority={isActive ? 'high' : 'normal'}
          containerStyle={styles.media}
        />
      )}
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: '$colors-baseBlack' },
  media: { flex: 1, backgroundColor: '$colors-baseBlack' },
});
