import { useCallback, useMemo } from 'react';
import { FlatList, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, standardsParser, View } from '@/components';
import { useFilteredByAvailable } from '@/offline/useFilteredByAvailable';
import { MediaItem } from '@/screens/media/MediaItem';
import { useMedia } from '@/screens/media/useMedia';
import { DeviceService } from '@/services/DeviceService';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { isAndroid, isIos } from '@/utils/platform';
import { useMediaListDimensions } from './useMediaListDimensions';
import { ViewAllMedia } from './ViewAllMedia';

interface Props {
  campgroundId: string;
  /** Without it there is no way to the grid. */
  viewAllText?: string;
  hasMedia: boolean;
}

/** The share of the width that a photo takes. */
const getShare = (isPortrait: boolean) => (DeviceService.isTablet() ? (isPortrait ? 0.5 : 0.33) : 0.95);

/** The photos and videos of a place, to swipe through. */
export function MediaList({ campgroundId, viewAllText, hasMedia }: Props) {
  const frame = useSafeAreaFrame();
  const { height } = useMediaListDimensions(hasMedia);
  const { media, getMediaForSubject } = useMedia('campgrounds');
  const shown = useFilteredByAvailable(media);

  const gap = standardsParser('small');
  const width = frame.width * getShare(frame.height > frame.width);
  const stride = width + gap;
  // The list is as high as the band that stood in its place.
  const size = useMemo(() => ({ width, height: height - standardsParser('small', true) }), [width, height]);
  const renderItem = useCallback(
    ({ item }: { item: JoinedMediaItem }) => (
      <MediaItem
        type="campgrounds"
        mediaItem={item}
        imageWidth={size.width}
        containerStyle={styles.photo}
        style={size}
      />
    ),
    [size],
  );
  return (
    <View>
      <FlatList
        key={campgroundId}
        testID="media_list"
        horizontal
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        getItemLayout={(_, index) => ({ length: stride, offset: stride * index, index })}
        contentContainerStyle={{ paddingHorizontal: gap }}
        style={{ scrollPaddingLeft: gap } as ViewStyle}
        showsHorizontalScrollIndicator={false}
        // Browsers page, phones snap.
        pagingEnabled={!isIos && !isAndroid}
        disableIntervalMomentum
        snapToAlignment="center"
        snapToInterval={width + (isIos ? gap : gap / 2)}
        decelerationRate={isIos ? 0 : 0.95}
        bounces={false}
        overScrollMode="never"
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        updateCellsBatchingPeriod={50}
        windowSize={5}
        removeClippedSubviews
        onEndReachedThreshold={0.5}
        onEndReached={getMediaForSubject}
      />
      {viewAllText && <ViewAllMedia label={viewAllText} />}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  photo: {
    marginTop: '@small',
    marginRight: '@small',
    borderRadius: '@borderRadiusSmall',
    overflow: 'hidden',
  },
});
