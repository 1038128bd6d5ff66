import { useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { PlaceholderImage, ScaledStyleSheet, useInsets, View } from '@/components';
import { useFilteredByAvailable } from '@/offline/useFilteredByAvailable';
import { BookingLabel } from '@/screens/search/listingCard';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { CampgroundDetailsStackContext } from '../details/CampgroundDetailsStackContext';
import { useIsLoadingCampgroundMedia } from '../details/useCampground';
import { BookPill } from './BookPill';
import { MediaList } from './MediaList';
import { useMediaListDimensions } from './useMediaListDimensions';

interface Props {
  hasMedia: boolean;
  isInstant: boolean;
  media: JoinedMediaItem[];
  onSubHeaderLayout?(event: LayoutChangeEvent): void;
}

/** The photos at the top of a place's page, or the room that the header lies over. */
export function CampgroundMediaHeader({ hasMedia, isInstant, media, onSubHeaderLayout }: Props) {
  const { id = '' } = useContext(CampgroundDetailsStackContext);
  const isEmpty = useFilteredByAvailable(media).length === 0;
  const isLoading = useIsLoadingCampgroundMedia();
  const { header } = useInsets();
  const band = useMediaListDimensions(hasMedia);
  return (
    <>
      <View onLayout={onSubHeaderLayout}>
        {!isEmpty && <MediaList campgroundId={id} viewAllText="View All" hasMedia={hasMedia} />}
        {isEmpty &&
          (hasMedia && !isLoading ? <PlaceholderImage keepsSize size={band} /> : <View style={band} />)}
        {isInstant && hasMedia && (
          <BookingLabel
            variant="bookingMethod"
            bookingMethod="instant"
            placement="listCard"
            containerStyle={styles.label}
          />
        )}
      </View>
      {isInstant && !hasMedia && (
        <BookPill mode="instant" isLarge customStyle={{ top: header, bottom: 'auto' }} />
      )}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  label: { position: 'absolute', bottom: '@base', left: '@mediumSmall' },
});
