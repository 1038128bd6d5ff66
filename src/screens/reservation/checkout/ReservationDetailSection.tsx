import { Icon, ScaledStyleSheet, Text, View } from '@/components';

interface ReservationDetailSectionProps {
  title: string;
  items: string[];
  onPress(): void;
  largerBody?: boolean;
}

/** What was entered on a step, with the way back there. */
export function ReservationDetailSection({
  title,
  items,
  onPress,
  largerBody,
}: ReservationDetailSectionProps) {
  const Line = largerBody ? Text.Body : Text.BodySmall;
  const buttonId = `go_to_${title}_reservation_booking`;
  return (
    <View.Column marginVertical="medium">
      <Text.BodyBold marginBottom="small">{title}</Text.BodyBold>
      {items.map((item) => (
        <Line key={item}>{item}</Line>
      ))}
      <Icon
        icon="edit"
        size="mediumSmall"
        id={buttonId}
        eventID={buttonId}
        testID={buttonId}
        accessibilityLabel={`Edit ${title}`}
        onPress={onPress}
        containerStyle={styles.edit}
      />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  edit: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: '24@vs',
    height: '24@vs',
    borderRadius: '12@vs',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseNeutral',
  },
});
