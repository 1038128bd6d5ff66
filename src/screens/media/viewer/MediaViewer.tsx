import { useEffect } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { moderateVerticalScale, ScaledStyleSheet, View, ViewportScrollView } from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { Caption } from './Caption';
import { MediaInfo } from './MediaInfo';
import { MediaPager } from './MediaPager';

interface Props {
  media: JoinedMediaItem[];
  currentIndex: number;
  setCurrentIndex(index: number): void;
  /** The last item has come up. */
  onScrollEnd(): void;
  onScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
  onSubHeaderLayout(event: LayoutChangeEvent): void;
}

/** Kept for what is told of the item below it. */
const MEDIA_INFO_HEIGHT = moderateVerticalScale(191, 0.8);

export function MediaViewer(props: Props) {
  const { media, currentIndex, setCurrentIndex, onScrollEnd, onScroll, onSubHeaderLayout } = props;
  const height = useSafeAreaFrame().height - MEDIA_INFO_HEIGHT;
  const isAtEnd = currentIndex === media.length - 1;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once for each end
  useEffect(() => {
    if (isAtEnd) onScrollEnd();
  }, [isAtEnd, media.length]);
  return (
    <ViewportScrollView
      isAnimated
      fullWidth
      bounces={false}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
    >
      <View onLayout={onSubHeaderLayout} style={[styles.media, { height }]}>
        <MediaPager {...{ media, height, currentIndex, setCurrentIndex }} />
        <View pointerEvents="none" style={styles.counter}>
          <Caption type="photo" label={`${currentIndex + 1}/${media.length}`} />
        </View>
      </View>
      <MarketingInline screenType="marketingAdSpotSixteen" isAd />
      <MediaInfo item={media[currentIndex]} isOnly={media.length === 1} minHeight={MEDIA_INFO_HEIGHT} />
    </ViewportScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  content: { flexGrow: 1 },
  media: { backgroundColor: '$colors-baseBlack' },
  counter: { position: 'absolute', bottom: 0, alignSelf: 'center' },
});
