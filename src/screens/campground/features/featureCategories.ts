import type { IconKey } from '@/components/icon';
import {
  type LocationAmenity,
  locationAmenities,
  vehicleAmenities,
} from '@/screens/add-edit-location/details/locationAmenities';
import type { PlaceDetails } from '../details/useCampground';

export interface Feature {
  icon: IconKey;
  name: string;
}

const PREVIEW_SIZE = 6;
const PREVIEW_SIZE_OF_CATEGORY = 3;

const byName = (a: Feature, b: Feature) => a.name.localeCompare(b.name);

const listAmenities = (table: LocationAmenity[], place: PlaceDetails): Feature[] =>
  table
    .filter(({ key }) => place[key as keyof PlaceDetails])
    .map(({ icon, name }) => ({ icon, name }))
    .sort(byName);

const getMaxVehicleLengthFt = ({ maxVehicleLengthFt }: PlaceDetails): Feature[] =>
  maxVehicleLengthFt ? [{ icon: 'rv', name: `${maxVehicleLengthFt}+ ft` }] : [];

/** What a place offers, the most asked for first. */
export const getFeatureCategories = (place: PlaceDetails) => ({
  amenities: listAmenities(locationAmenities, place),
  rvAndTrailerFeatures: listAmenities(vehicleAmenities, place),
  maxVehicleLengthFt: getMaxVehicleLengthFt(place),
});

export const getAllFeatures = (place: PlaceDetails): Feature[] =>
  Object.values(getFeatureCategories(place)).flat();

/** About six features: some of each category, and more of the one that has them where others lack. */
export function getFeaturesPreview(place: PlaceDetails): Feature[] {
  const categories = Object.values(getFeatureCategories(place));
  const preview = categories.flatMap((features) => features.slice(0, PREVIEW_SIZE_OF_CATEGORY));
  const others = categories.flatMap((features) => features.slice(PREVIEW_SIZE_OF_CATEGORY));
  if (preview.length >= PREVIEW_SIZE || others.length === 0) return preview;
  return [...preview, ...others.slice(0, PREVIEW_SIZE - preview.length)].sort(byName);
}
