import { Card, EventedTouchableOpacity, Image, ScaledStyleSheet, Text, View, Written } from '@/components';

export interface CarouselItem {
  id: string;
  type: 'trips' | 'lists';
  title?: string | null;
  photoUrl?: string | null;
  itemsCount?: number | null;
}

interface Props {
  item: CarouselItem;
  viewItem(): void;
  firstCard?: boolean;
  isListItem?: boolean;
}

/** A trip or a saved list in a row of them. */
export function CarouselCard({ item, viewItem, firstCard, isListItem }: Props) {
  const { id, title, photoUrl, itemsCount } = item;
  return (
    <EventedTouchableOpacity
      eventID="navigate_to_list"
      eventData={{ itemId: id }}
      onPress={viewItem}
      style={[styles.area, firstCard && styles.first]}
    >
      <Card>
        <View style={styles.frame}>
          <Image uri={photoUrl} isPreview resizeMode="cover" style={styles.picture} />
        </View>
        <Text.BodyXSmallBold textAlign="left" numberOfLines={1} marginTop="small">
          <Written text={title} />
        </Text.BodyXSmallBold>
        {isListItem && (
          <Text.BodyXSmall textAlign="left">
            {`${itemsCount ?? 0} ${itemsCount === 1 ? 'Save' : 'Saves'}`}
          </Text.BodyXSmall>
        )}
      </Card>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  area: { marginTop: '@base', marginRight: '@medium', maxWidth: '120@ms' },
  first: { marginLeft: '@medium' },
  picture: { width: '120@ms', height: '80@ms' },
  frame: { height: '80@ms', borderRadius: '@borderRadiusMedium', overflow: 'hidden' },
});
