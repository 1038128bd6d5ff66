import { ScaledStyleSheet, Text, View, type ViewProps } from '@/components';
import { useCampground } from '../details/useCampground';
import { useCampgroundEffects } from './useCampgroundEffects';

const categoryLabels: Record<string, string | undefined> = {
  public: 'Public Campground',
  private: 'Private Property',
  rv_park: 'RV Park',
  dispersed: 'Dispersed Camping',
};

export function CampgroundLabel({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <View.Row
      alignItems="center"
      backgroundColor="$colors-baseNeutral"
      borderRadius="borderRadiusSmall"
      paddingHorizontal="small"
      marginRight="medium"
      marginBottom="base"
      style={styles.label}
    >
      <Text.BodyXSmall>{text}</Text.BodyXSmall>
    </View.Row>
  );
}

/** What one pays and whose land it is, at a glance. */
export function CampgroundLabels({ containerProps }: { containerProps?: ViewProps }) {
  const { detailedCategory } = useCampground();
  const { freeDispersedOrEstablishedCamping } = useCampgroundEffects();
  return (
    <View.Row flexWrap="wrap" marginHorizontal="mediumLarge" {...containerProps}>
      {freeDispersedOrEstablishedCamping && <CampgroundLabel text="Free Camping" />}
      <CampgroundLabel text={categoryLabels[detailedCategory ?? '']} />
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({ label: { height: '@mediumLarge' } });
