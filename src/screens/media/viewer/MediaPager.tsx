import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useArrowKeys } from '@/components';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { MediaViewerItem } from './MediaViewerItem';

/** Pages that are loaded on each side of the current one. */
const PRELOADED = 2;

interface Props {
  media: JoinedMediaItem[];
  height: number;
  currentIndex: number;
  setCurrentIndex(index: number): void;
}

/** Pages through the media sideways: by finger, or by the arrow keys. */
export function MediaPager({ media, height, currentIndex, setCurrentIndex }: Props) {
  const { width } = useSafeAreaFrame();
  const list = useRef<FlatList<JoinedMediaItem>>(null);
  const latestIndex = useRef(currentIndex);
  useEffect(() => {
    latestIndex.current = currentIndex;
  }, [currentIndex]);

  // A turned screen has pages of another width.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: latestIndex.current * width, animated: false });
  }, [width]);

  useArrowKeys(useIsFocused(), (step) => {
    const index = Math.min(Math.max(currentIndex + step, 0), media.length - 1);
    // At once: a key that is held turns pages faster than they would slide.
    list.current?.scrollToOffset({ offset: index * width, animated: false });
  });

  const followPage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (index !== currentIndex && media[index]) setCurrentIndex(index);
  };
  const renderItem = useCallback(
    ({ item, index }: { item: JoinedMediaItem; index: number }) => (
      <MediaViewerItem
        item={item}
        imageContainerHeight={height}
        isActive={index === currentIndex}
        shouldPreload={Math.abs(index - currentIndex) <= PRELOADED}
      />
    ),
    [height, currentIndex],
  );
  return (
    <FlatList
      ref={list}
      testID="media_pager"
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={media}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
      initialScrollIndex={currentIndex}
      initialNumToRender={1}
      windowSize={2 * PRELOADED + 1}
      scrollEventThrottle={16}
      onScroll={followPage}
    />
  );
}
