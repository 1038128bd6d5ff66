import { ScaledStyleSheet, ScrollView, View } from '@/components';
import { FormHeaderTypes, useFormHeader } from '@/components/form';
import { useCampground } from '../details/useCampground';
import { FeatureSection } from './FeatureSection';
import { getFeatureCategories } from './featureCategories';

const headerProps = { title: 'What This Place Offers', rightClose: true };

/** Everything that a place offers. */
export function FeaturesScreen() {
  const [onScroll] = useFormHeader({ type: FormHeaderTypes.AddEdit, headerProps }) ?? [];
  const { amenities, rvAndTrailerFeatures, maxVehicleLengthFt } = getFeatureCategories(useCampground());
  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <View.Column gap="large" style={styles.content}>
        <FeatureSection label="Amenities" features={amenities} />
        <FeatureSection label="RV and Trailer Features" features={rvAndTrailerFeatures} />
        <FeatureSection label="Max Vehicle Length" features={maxVehicleLengthFt} />
      </View.Column>
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({ content: { padding: '@mediumLarge' } });
