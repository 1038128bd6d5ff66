/*
 * Makes a card of any content into one touch target, with a chevron at the right and, if a colour
 * is given, a strip at the left. The eventID doubles as the testID, so a renamed event also
 * changes what tests have to look for.
 */
import type { ReactNode } from 'react';
import { Card, type ColorToken, EventedTouchableOpacity, Icon, ScaledStyleSheet, View } from '@/components';

interface Props {
  eventID: string;
  eventData?: Record<string, unknown>;
  onPress(): unknown;
  /** A strip along the left edge. */
  stripColor?: ColorToken;
  children: ReactNode;
}

/** A bordered card that leads somewhere as a whole. */
export const PressableCard = ({ eventID, eventData, onPress, stripColor, children }: Props) => (
  <EventedTouchableOpacity eventID={eventID} eventData={eventData} testID={eventID} onPress={onPress}>
    <Card border style={styles.card}>
      <View.Row alignItems="center">
        {stripColor && <View.Column alignSelf="stretch" backgroundColor={stripColor} style={styles.strip} />}
        <View.Column flex padding="medium" gap="small">
          {children}
        </View.Column>
        <View.Column paddingRight="medium">
          <Icon icon="chevronRight" size="mediumSmall" />
        </View.Column>
      </View.Row>
    </Card>
  </EventedTouchableOpacity>
);

/**
 * The strip has only a width; its height comes from stretching along the row, and the card cuts it
 * off at its outline.
 */
const styles = ScaledStyleSheet.create({
  card: { overflow: 'hidden' },
  strip: { width: '@base' },
});
