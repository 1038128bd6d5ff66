import { EventedTouchableOpacity, Icon, ScaledStyleSheet, Text, useBottomSheet, View } from '@/components';
import type { MenuOption } from '../types';

interface Props {
  option: MenuOption;
  eventID: string;
  isLastItem?: boolean;
}

/** A row of an options menu. */
export function OptionsMenuItem({ option, eventID, isLastItem }: Props) {
  const { dismiss } = useBottomSheet();
  const { icon, title, subtitle, action } = option;
  const press = () => {
    dismiss();
    action();
  };
  return (
    <EventedTouchableOpacity id={title} eventID={eventID} onPress={press}>
      <View.Row alignItems="center" gap="mediumSmall" padding="medium">
        <View style={styles.disc}>
          <Icon icon={icon} size="medium" />
        </View>
        <View.Column flex>
          <Text.CtaAction textAlign="left">{title}</Text.CtaAction>
          <Text.BodyXSmall style={styles.subtitle}>{subtitle}</Text.BodyXSmall>
        </View.Column>
      </View.Row>
      {!isLastItem && <View.Divider />}
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  disc: {
    width: '40@ms',
    height: '40@ms',
    borderRadius: '20@ms',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$colors-baseTint',
  },
  subtitle: { lineHeight: '17@ms0.3' },
});
