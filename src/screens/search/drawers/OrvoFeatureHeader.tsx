import { Text, View } from '@/components';

export const OrvoFeatureHeader = ({ title }: { title: string }) => (
  <View.Row alignItems="center" marginVertical="base">
    <Text.BodySmallBold textAlign="left" accessibilityRole="header" style={{ letterSpacing: 1 }}>
      {title}
    </Text.BodySmallBold>
  </View.Row>
);
