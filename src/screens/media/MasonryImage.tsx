import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { ScaledStyleSheet, standardsParser } from '@/components';
import { DeviceService } from '@/services/DeviceService';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { MediaItem } from './MediaItem';
import type { SubjectType } from './useSubject';

const tilesInWidth = DeviceService.isTablet() ? 4 : 3;
const HEIGHT_OF_UNMEASURED = 250;

export const getTileWidth = (frameWidth: number) =>
  (frameWidth - 2 * standardsParser('mediumLarge') - standardsParser('small')) / tilesInWidth;

export function getTileHeight(
  tileWidth: number,
  { width, height }: Pick<JoinedMediaItem, 'width' | 'height'>,
) {
  return width && height ? (tileWidth * height) / width : HEIGHT_OF_UNMEASURED;
}

/** A tile of the grid, as high as its photo is. */
export function MasonryImage({ type, mediaItem }: { type: SubjectType; mediaItem: JoinedMediaItem }) {
  const width = getTileWidth(useSafeAreaFrame().width);
  return (
    <MediaItem
      type={type}
      mediaItem={mediaItem}
      imageWidth={width}
      containerStyle={styles.tile}
      style={{ width, height: getTileHeight(width, mediaItem) }}
    />
  );
}

const styles = ScaledStyleSheet.create({
  tile: {
    marginTop: '@small',
    marginRight: '@small',
    borderRadius: '@borderRadiusSmall',
    overflow: 'hidden',
  },
});
