import { Text, View } from '@/components';
import type { SummaryRow } from './getReservationSummary';

export function SummaryChild({ label, value }: SummaryRow) {
  return (
    <>
      <View.Column backgroundColor="$colors-baseWhite" paddingHorizontal="mediumLarge" paddingVertical="base">
        {label ? <Text.BodySemiBold>{label}</Text.BodySemiBold> : null}
        <Text.Body>{value}</Text.Body>
      </View.Column>
      <View.Divider backgroundColor="$colors-baseGrayLight" />
    </>
  );
}
