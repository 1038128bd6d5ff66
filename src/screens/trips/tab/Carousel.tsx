import { FlatList } from 'react-native';
import { ScaledStyleSheet } from '@/components';
import { CarouselCard } from './CarouselCard';

interface Element {
  id: string;
  name?: string | null;
  title?: string | null;
  itemsCount?: number | null;
}

interface Props<Item> {
  data: Item[];
  type: 'trips' | 'lists';
  onItemPress(item: Item): void;
  generateImageUrl(item: Item): string | null | undefined;
}

/** Cards in a row that runs out of the screen. */
export const Carousel = <Item extends Element>({
  data,
  type,
  onItemPress,
  generateImageUrl,
}: Props<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={data}
    keyExtractor={({ id }) => id}
    contentContainerStyle={styles.row}
    renderItem={({ item }) => (
      <CarouselCard
        item={{
          id: item.id,
          type,
          title: item.title || item.name,
          photoUrl: generateImageUrl(item),
          itemsCount: item.itemsCount,
        }}
        viewItem={() => onItemPress(item)}
        isListItem={type === 'lists'}
      />
    )}
  />
);

const styles = ScaledStyleSheet.create({ row: { paddingHorizontal: '@mediumLarge' } });
