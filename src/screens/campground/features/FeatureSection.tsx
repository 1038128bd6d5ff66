import { Text, View } from '@/components';
import { FeatureGrid } from './FeatureGrid';
import type { Feature } from './featureCategories';

export function FeatureSection({ label, features }: { label?: string; features?: Feature[] }) {
  if (!features?.length) return null;
  return (
    <View.Column gap="medium">
      {label && (
        <Text.TitleXSmallSans textAlign="left" accessibilityRole="header">
          {label}
        </Text.TitleXSmallSans>
      )}
      <FeatureGrid features={features} />
    </View.Column>
  );
}
