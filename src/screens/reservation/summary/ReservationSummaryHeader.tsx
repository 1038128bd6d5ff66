import { Text, View } from '@/components';

export const ReservationSummaryHeader = ({ label }: { label?: string }) => (
  <View.Row paddingTop="medium" paddingHorizontal="mediumLarge" paddingBottom="base">
    <Text.BodyLargeSemiBold accessibilityRole="header">{label}</Text.BodyLargeSemiBold>
  </View.Row>
);
