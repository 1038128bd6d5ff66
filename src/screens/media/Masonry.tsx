import { StyleSheet } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { standardsParser } from '@/components';
import { PagedList, type PagedListProps } from '@/components/list';
import { useFilteredByAvailable } from '@/offline/useFilteredByAvailable';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { getTileWidth } from './MasonryImage';

interface Props extends PagedListProps<JoinedMediaItem> {
  columns?: number;
}

/** A grid that deals its tiles to the columns in turn, each as high as it is. */
export function Masonry({ data, columns = 3, contentContainerStyle, ...props }: Props) {
  const shown = useFilteredByAvailable(data);
  const { width } = useSafeAreaFrame();
  const margin = standardsParser('mediumLarge');
  const gridWidth = columns * (getTileWidth(width) + standardsParser('small'));
  return (
    <PagedList
      {...props}
      data={shown}
      masonry
      optimizeItemArrangement={false}
      numColumns={columns}
      fullWidth
      // A page of photos is shorter than most screens, and the columns end apart.
      onEndReachedThreshold={2}
      // Tiles don't fill the width of tablets.
      contentContainerStyle={StyleSheet.flatten([
        contentContainerStyle,
        { paddingLeft: margin, paddingRight: width - margin - gridWidth },
      ])}
    />
  );
}
