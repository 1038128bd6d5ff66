import { Icon, ScaledStyleSheet, Text, View } from '@/components';
import type { ReservationItem } from '@/store/models/resources';

interface ReservationRowProps {
  row: ReservationItem;
  /** Explains the charge. */
  infoPress?(): void;
}

/** One charge, with the amount as the server writes it. */
export function ReservationRow({ row, infoPress }: ReservationRowProps) {
  const infoId = `show_${row.category}_alert`;
  return (
    <View.Row justifyContent="space-between" alignItems="center" marginBottom="base">
      <View.Row alignItems="center" maxWidth="65%">
        <Text.BodySmall flexShrink>{row.description}</Text.BodySmall>
        {infoPress && (
          <Icon
            icon="infoCircle"
            size={10}
            testID={infoId}
            eventID={infoId}
            accessibilityLabel={`About ${row.description}`}
            onPress={infoPress}
            containerStyle={styles.info}
          />
        )}
      </View.Row>
      <Text.BodySmall>{row.formattedAmount}</Text.BodySmall>
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({ info: { marginLeft: '2@s' } });
