import type { IconKey } from '@/components/icon';

/** The key of the camper types in forms and on the user record. */
export const CAMPER_TYPE_ID = 'camperType';

export interface CamperType {
  name: string;
  label: string;
  icon: IconKey;
}

/** In the order in which they are shown and sorted. */
export const CAMPER_TYPE_CONFIG: CamperType[] = [
  { name: 'tent', label: 'Tent', icon: 'tent' },
  { name: 'rv', label: 'RV', icon: 'rv' },
  { name: 'trailer', label: 'Pull-behind', icon: 'pullBehind' },
  { name: 'cabin', label: 'Cabin / Lodging', icon: 'cabin' },
  { name: 'backpacker', label: 'Backpacker', icon: 'backpacker' },
  { name: 'other', label: 'Other', icon: 'dispersed' },
];
