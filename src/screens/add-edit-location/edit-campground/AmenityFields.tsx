import { View } from '@/components';
import { useCampgroundAmenities } from '@/screens/campground/features/useCampgroundAmenities';
import { accessField, accommodationField, featureField } from './amenityFields';
import { FormAmenitySelector } from './FormAmenitySelector';

const access = ['access'];
const accommodations = ['accommodations'];
const features = ['features', 'rvFeatures'];

export function AmenityFields() {
  const fields = [
    ...useCampgroundAmenities(access).map(accessField),
    ...useCampgroundAmenities(accommodations).map(accommodationField),
    ...useCampgroundAmenities(features).map(featureField),
  ];
  return (
    <View.Column gap="mediumSmall">
      {fields.map((field) => (
        <FormAmenitySelector key={field.id} {...field} />
      ))}
    </View.Column>
  );
}
