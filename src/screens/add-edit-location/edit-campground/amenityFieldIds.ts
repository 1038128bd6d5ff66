import type { IconKey } from '@/components';
import type { Amenity } from '@/screens/campground/features/campgroundAmenities';
import { camelCase } from '@/utils/words';

export interface AmenityField {
  id: string;
  label: string;
  icon: IconKey;
}

const toField =
  (getId: (key: string) => string) =>
  ({ key, label, icon }: Amenity): AmenityField => ({ id: getId(key), label, icon });

/** Places store access and site types under names of their own: driveIn is accessDrive. */
export const accessField = toField((key) => camelCase(`access ${key.replace('In', '')}`));
export const accommodationField = toField((key) => camelCase(`accommodation ${key}`));
export const featureField = toField((key) => key);
