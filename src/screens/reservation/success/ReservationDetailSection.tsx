import { Text, View } from '@/components';
import type { ReceiptSection } from './getReceiptSections';

export function ReservationDetailSection({ title, entries }: ReceiptSection) {
  return (
    <View.Column
      backgroundColor="$colors-baseNeutral"
      borderRadius="borderRadiusMedium"
      padding="medium"
      marginTop="medium"
    >
      <Text.BodyBold marginBottom="small">{title}</Text.BodyBold>
      {entries.map(({ label, value }) => (
        <View.Row key={label ?? value} flexWrap="wrap" columnGap="base">
          {label && <Text.BodyBold>{label}</Text.BodyBold>}
          {value ? <Text.Body flexShrink>{value}</Text.Body> : null}
        </View.Row>
      ))}
    </View.Column>
  );
}
