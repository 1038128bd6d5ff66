import { useMemo } from 'react';
import { Button, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useCampground } from '../details/useCampground';
import { FeatureSection } from './FeatureSection';
import { getAllFeatures, getFeaturesPreview } from './featureCategories';

const SHOWS_ALL_FROM = 6;

function AllFeaturesButton({ count }: { count: number }) {
  const navigation = useSafeNavigation();
  return (
    <Button.Outline eventID="all_amenities" onPress={() => navigation.navigate('Features')}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">Show all {count} Amenities</Text.CtaButton>
    </Button.Outline>
  );
}

function NoFeatures({ navigateToEdit }: Props) {
  return (
    <>
      <Text.Body>Have you been here? Help us improve this page by adding information.</Text.Body>
      <Button.Outline eventID="campground_edit_nav" onPress={navigateToEdit} style={styles.edit}>
        <View.Row alignItems="center" gap="base">
          <Icon icon="edit" tintColor="$colors-interactionPrimary" />
          <Text.CtaButton fontColor="$colors-interactionPrimary">Suggest an Edit</Text.CtaButton>
        </View.Row>
      </Button.Outline>
    </>
  );
}

interface Props {
  navigateToEdit(): void;
}

/** The first features of a station. */
export function FeaturesPreview({ navigateToEdit }: Props) {
  const place = useCampground();
  const { count, preview } = useMemo(
    () => ({ count: getAllFeatures(place).length, preview: getFeaturesPreview(place) }),
    [place],
  );
  return (
    <View.Column gap="mediumLarge" marginVertical="largeSmall">
      <Text.Title textAlign="left" accessibilityRole="header">
        What This Place Offers
      </Text.Title>
      <FeatureSection features={preview} />
      {preview.length >= SHOWS_ALL_FROM && <AllFeaturesButton count={count} />}
      {count === 0 && <NoFeatures navigateToEdit={navigateToEdit} />}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ edit: { alignSelf: 'flex-start' } });
