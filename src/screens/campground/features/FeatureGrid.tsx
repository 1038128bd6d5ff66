import { Icon, ScaledStyleSheet, Text, View } from '@/components';
import type { Feature } from './featureCategories';

export function FeatureItem({ icon, label }: { icon: Feature['icon']; label: string }) {
  return (
    <View.Row alignItems="center" gap="base" style={styles.item}>
      <Icon icon={icon} size="largeSmall" tintColor="$colors-baseBrown" containerStyle={styles.icon} />
      <Text.Body flexShrink>{label}</Text.Body>
    </View.Row>
  );
}

/** What a place has, two to a line. */
export function FeatureGrid({ features }: { features: Feature[] }) {
  return (
    <View.Row flexWrap="wrap" style={styles.grid}>
      {features.map(({ icon, name }) => (
        <FeatureItem key={name} icon={icon} label={name} />
      ))}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  grid: { rowGap: '@mediumLarge' },
  // Some glyphs are wider than others; the labels stand in line.
  icon: { width: '36@mvs0.8', alignItems: 'center' },
  item: { width: '50%', paddingRight: '@base' },
});
