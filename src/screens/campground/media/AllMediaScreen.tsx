import { useCallback, useMemo, useRef } from 'react';
import {
  standardsParser,
  Text,
  useComponentDimensions,
  useInsetsPadding,
  useMountEffect,
  View,
  type ViewportHandle,
  ViewportProvider,
} from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Masonry } from '@/screens/media/Masonry';
import { MasonryImage } from '@/screens/media/MasonryImage';
import { useMedia } from '@/screens/media/useMedia';
import { pickSubjectType, useFirstLoad } from '@/screens/media/useSubject';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { isAndroid } from '@/utils/platform';
import { useAddCampgroundMedia } from './useAddCampgroundMedia';

function useGridViewport(adHeight: number) {
  const { header, top, bottom } = useInsetsPadding();
  return useMemo(
    () =>
      isAndroid
        ? { bufferTop: header - top - adHeight + bottom, bufferBottom: bottom }
        : { bufferTop: header - adHeight + standardsParser('medium', true), bufferBottom: 0 },
    [header, top, bottom, adHeight],
  );
}

/** Every photo and video of a place or a user. */
export function AllMediaScreen() {
  const { type: asked, mediaCount = 0 } = useRouteParams<'AllMedia'>();
  const type = pickSubjectType(asked, ['campgrounds', 'users']);
  const { media, resource, fetched } = useMedia(type);
  useFirstLoad(type, media, fetched);
  const { increment } = useAppStoreReview();
  useMountEffect(() => increment('campgroundMediaGalleryVisitedCount'));

  const viewport = useRef<ViewportHandle>(null);
  const [ad, onAdLayout] = useComponentDimensions();
  const addMedia = useAddCampgroundMedia(resource);
  // Stations take no photos: theirs would land at the campground of the same id.
  const canAdd = type === 'campgrounds' && resource.type === 'campgrounds';
  const [onScroll, , onTitleLayout] = useAnimatedHeader(
    {
      title: resource.name ?? '',
      leftBack: true,
      rightIcon: canAdd ? { icon: 'plus', onPress: addMedia } : undefined,
    },
    ({ nativeEvent }) => viewport.current?.registerScroll(nativeEvent.contentOffset.y),
  );

  const renderTile = useCallback(
    ({ item }: { item: JoinedMediaItem }) => <MasonryImage type={type} mediaItem={item} />,
    [type],
  );
  return (
    <ViewportProvider ref={viewport} viewportConfig={useGridViewport(ad.height)}>
      <Masonry
        testID="all_media_scroll_view"
        topInset="header"
        bottomInset="bottom"
        data={media}
        fetched={fetched}
        hasNextPage={media.length < mediaCount}
        failureText="The photos couldn’t be loaded."
        empty={
          // In line with the title above.
          <Text.Body textAlign="left" style={{ marginLeft: -standardsParser('mediumLarge') }}>
            There are no photos yet.
          </Text.Body>
        }
        renderItem={renderTile}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => viewport.current?.registerLayout(nativeEvent.layout)}
        ListHeaderComponent={
          <>
            <View onLayout={onAdLayout}>
              <MarketingInline screenType="marketingAdSpotFifteen" isAd />
            </View>
            <Text.HeaderSmall textAlign="left" marginVertical="base" onLayout={onTitleLayout}>
              Photos
            </Text.HeaderSmall>
          </>
        }
      />
    </ViewportProvider>
  );
}
