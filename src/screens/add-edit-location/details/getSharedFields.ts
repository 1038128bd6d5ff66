/*
 * Collects field ids by the kind of place, from fixed lists, the price fields and the keys of the
 * amenity tables. An amenity added to those tables is therefore included here without a change.
 */
import type { LocationMode } from '../locationTypeOptions';
import { amenitiesByLocationType, vehicleAmenitiesByLocationType } from './locationAmenities';
import { isEstablished } from './locationType';
import { getPriceFields } from './sections/FormSectionPriceRange';

const everywhere = ['website', 'email', 'phoneNumber', 'maxVehicleLengthFt', 'hasLocationFeatures'];
const season = ['seasonStartMonth', 'seasonStartDay', 'seasonEndMonth', 'seasonEndDay'];

/** The fields of the details form that a place of this kind shares with places of another type. */
export function getSharedFields(locationType: LocationMode): string[] {
  // Stations add 'free', season and price to the common five; a kind that is neither station nor
  // established adds only its amenities.
  const isStation = locationType === 'dump' || locationType === 'water';
  return [
    ...everywhere,
    ...(isStation ? ['free'] : []),
    ...(isStation || isEstablished(locationType)
      ? [...season, ...getPriceFields(locationType).map(([id]) => id)]
      : []),
    ...amenitiesByLocationType[locationType].map(({ key }) => key),
    ...vehicleAmenitiesByLocationType[locationType].map(({ key }) => key),
  ];
}
