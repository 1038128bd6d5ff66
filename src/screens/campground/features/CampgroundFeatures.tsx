import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { DetailsSection } from '../details/DetailsSection';
import { useCampground } from '../details/useCampground';
import type { Amenity } from './campgroundAmenities';
import { FeatureGrid } from './FeatureGrid';
import { useCampgroundAmenities } from './useCampgroundAmenities';

const camperGroups = ['features'];
const vehicleGroups = ['rvFeatures', 'electricAmperage', 'maxVehicleLengthFt'];

function AmenityGroup({ caption, amenities }: { caption: string; amenities: Amenity[] }) {
  if (amenities.length === 0) return null;
  return (
    <View.Column gap="medium">
      <Text.BodySmallBold accessibilityRole="header">{caption}</Text.BodySmallBold>
      <FeatureGrid features={amenities.map(({ icon, label }) => ({ icon, name: label }))} />
    </View.Column>
  );
}

/** What a campground has for campers and for their vehicles. */
export function CampgroundFeatures({ navigateToEdit }: { navigateToEdit(): void }) {
  const campground = useCampground();
  const forCampers = useCampgroundAmenities(camperGroups, campground);
  const forVehicles = useCampgroundAmenities(vehicleGroups, campground);
  const lacksCampers = forCampers.length === 0;
  const lacksVehicles = forVehicles.length === 0;
  return (
    <DetailsSection title="Features">
      {lacksCampers && lacksVehicles ? (
        <Text.Body>Have you camped here? Help us improve this campground page.</Text.Body>
      ) : (
        <View.Column gap="largeSmall">
          <AmenityGroup caption="FOR CAMPERS" amenities={forCampers} />
          <AmenityGroup caption="FOR VEHICLES" amenities={forVehicles} />
        </View.Column>
      )}
      {(lacksCampers || lacksVehicles) && !campground.claimed && (
        <Button.Outline
          id="campground_features_add"
          eventID="campground_features_add"
          onPress={navigateToEdit}
          style={styles.add}
        >
          <Text.CtaButton fontColor="$colors-interactionPrimary">Add Feature</Text.CtaButton>
        </Button.Outline>
      )}
    </DetailsSection>
  );
}

const styles = ScaledStyleSheet.create({ add: { alignSelf: 'flex-start' } });
