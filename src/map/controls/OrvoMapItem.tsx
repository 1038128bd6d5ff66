/*
 * Draws a row with a picture, a name and a chevron, and leaves what a press does to its owner.
 */
import { EventedTouchableOpacity, Icon, Image, ScaledStyleSheet, Text } from '@/components';

interface Props {
  /**
   * Becomes part of the event id; the value `offline` also fades the picture to half opacity.
   */
  id: string;
  name: string;
  uri: string;
  onPress?(): void;
}

export const OrvoMapItem = ({ id, name, uri, onPress }: Props) => (
  <EventedTouchableOpacity
    eventID={`map-layer-${id}`}
    accessibilityLabel={name}
    onPress={onPress}
    style={styles.row}
  >
    <Image
      uri={uri}
      width={42}
      height={42}
      disableDimensionScaling
      style={[styles.picture, id === 'offline' && styles.faded]}
    />
    <Text.BodySmallBold style={styles.name}>{name}</Text.BodySmallBold>
    <Icon icon="chevronRight" size="medium" tintColor="$colors-baseBrown" />
  </EventedTouchableOpacity>
);

/**
 * `name` takes the free width, which pushes the chevron to the right edge.
 */
const styles = ScaledStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '@mediumSmall',
    paddingHorizontal: '@medium',
    paddingVertical: '@mediumSmall',
    borderTopWidth: '@hairline',
    borderColor: '$colors-baseGrayLight',
  },
  picture: { borderRadius: 8 },
  faded: { opacity: 0.5 },
  name: { flex: 1 },
});
