import type { IconKey } from '@/components/icon';
import { mappedAmenityValues } from '@/screens/add-edit-location/details/locationAmenities';
import { startCase } from '@/utils/words';

export interface Amenity {
  key: string;
  label: string;
  icon: IconKey;
  value: string;
}

/** The options of each search filter. */
export type AmenityGroups = Record<string, string[] | undefined>;

type Place = Record<string, unknown>;

const toAmenity = (key: string, label = startCase(key)): Amenity => ({
  key,
  label,
  icon: key as IconKey,
  value: key,
});

function getValuedAmenities(groupNames: string[], place: Place) {
  return mappedAmenityValues
    .filter(({ key }) => groupNames.includes(key) && place[key])
    .flatMap(({ key, formattedLabel, options }) => {
      const value = Number(place[key]);
      const numbers = options ? options.filter((option) => option <= value) : [value];
      return numbers.map((number) => toAmenity(key, formattedLabel.replace('@', String(number))));
    });
}

/** The amenities of some groups: those that a place has, or without a place all that there are. */
export function getCampgroundAmenities(
  groupNames: string[],
  groups: AmenityGroups = {},
  place?: Place,
): Amenity[] {
  const options = groupNames.flatMap((name) => groups[name] ?? []);
  if (!place) return options.map((option) => toAmenity(option));
  return [
    ...options.filter((option) => place[option]).map((option) => toAmenity(option)),
    ...getValuedAmenities(groupNames, place),
  ];
}
