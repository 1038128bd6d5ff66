import { Text, View } from '@/components';

export function TotalRow({ total }: { total?: string | number | null }) {
  return (
    <View.Row justifyContent="space-between">
      <Text.BodySemiBold>Total</Text.BodySemiBold>
      <Text.BodySemiBold>{`$${total ?? ''}`}</Text.BodySemiBold>
    </View.Row>
  );
}
