import type { ReactNode } from 'react';
import { Icon } from '../icon';
import { Text } from '../text';
import { ScaledStyleSheet } from '../theme';
import { EventedTouchableOpacity } from '../touchable';
import { View } from '../view';

interface Props {
  title: string;
  onClose(): void;
  /** Names the click event of the cross. */
  closeID?: string;
  left?: ReactNode;
}

/** The title row that every sheet has: the text in the middle, a cross at the right, a line below. */
export function SheetTitle({ title, onClose, closeID, left }: Props) {
  return (
    <View.Column>
      <View.Row justifyContent="center" alignItems="center" style={styles.row}>
        {left && <View style={styles.left}>{left}</View>}
        <Text.BodySemiBold numberOfLines={1} accessibilityRole="header">
          {title}
        </Text.BodySemiBold>
        <EventedTouchableOpacity
          testID={closeID}
          eventID={closeID}
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        >
          <Icon icon="close" size="mediumSmall" tintColor="$colors-baseBlack" />
        </EventedTouchableOpacity>
      </View.Row>
      <View.Divider />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  row: { height: 44, paddingHorizontal: '@xLarge' },
  left: { position: 'absolute', left: '@medium' },
  close: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: '@xLarge',
    paddingRight: '@medium',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
