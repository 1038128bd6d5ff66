/** What campers can add. Of an existing place `locationAddEditMode` tells it. */
export type LocationMode =
  'public' | 'private' | 'rv_park' | 'dispersed' | 'overnight_parking' | 'dump' | 'water';

/**
 * The five campground modes share 'campgrounds', so `type` alone doesn't tell an RV park from a
 * dispersed site; `value` does.
 */
export type LocationModelType = 'campgrounds' | 'waterStations' | 'dumpStations';

export interface LocationTypeOption {
  value: LocationMode;
  label: string;
  description: string;
  image: string;
  /**
   * Set by `campground` together with `detailedCategory`. The dump and water options leave out
   * both, so code that reads them has to expect undefined.
   */
  category?: string;
  detailedCategory?: string;
  type: LocationModelType;
  /**
   * Both steps take the chosen `mode` as their route param.
   */
  nextStep: 'ReporterType' | 'StartBySearching';
}

/**
 * Fills the fields that campground options share. The mode doubles as `detailedCategory`:
 * ('rv_park', 'established') gives value and detailedCategory 'rv_park' under category
 * 'established'. Without `as const`, `type` would widen to string and no longer fit
 * `LocationModelType`.
 */
const campground = (value: LocationMode, category: string) =>
  ({ value, category, detailedCategory: value, type: 'campgrounds' }) as const;

export const locationTypeOptions: LocationTypeOption[] = [
  {
    ...campground('public', 'established'),
    label: 'Public Campground',
    description: 'Publicly operated camping areas (national, state, county parks).',
    image: 'pin_public',
    nextStep: 'ReporterType',
  },
  {
    ...campground('private', 'established'),
    label: 'Private Property',
    description: 'Privately owned campsites.',
    image: 'pin_private',
    nextStep: 'ReporterType',
  },
  {
    ...campground('rv_park', 'established'),
    label: 'RV Park',
    description: 'Campgrounds primarily for RVs.',
    image: 'pin_rv_park',
    nextStep: 'ReporterType',
  },
  {
    ...campground('dispersed', 'dispersed'),
    label: 'Free Dispersed Camping',
    description: 'Free and primitive places to camp.',
    image: 'pin_dispersed',
    nextStep: 'StartBySearching',
  },
  {
    ...campground('overnight_parking', 'overnight_parking'),
    label: 'Overnight Parking',
    description: 'Businesses and lots to park overnight for free.',
    image: 'pin_parking',
    nextStep: 'StartBySearching',
  },
  {
    value: 'dump',
    label: 'Dump Station',
    description: 'Places to empty RV wastewater tanks.',
    image: 'pin_dump',
    type: 'dumpStations',
    nextStep: 'StartBySearching',
  },
  {
    value: 'water',
    label: 'Water Station',
    description: 'Places to refill RV water tanks.',
    image: 'pin_water',
    type: 'waterStations',
    nextStep: 'StartBySearching',
  },
];

/**
 * The Record type turns a mode without a label into a compile error. The options list above has no
 * such check, so a new mode must be added there by hand.
 */
const nameLabels: Record<LocationMode, string> = {
  public: 'Property Name',
  private: 'Property Name',
  rv_park: 'Property Name',
  dispersed: 'Name of Free Dispersed Camping',
  overnight_parking: 'Name of Overnight Parking',
  dump: 'Name of Dump Station',
  water: 'Name of Water Station',
};

/**
 * No mode is an empty string, so `&&` stops only at undefined: 'dump' gives 'Name of Dump
 * Station', no mode gives undefined.
 */
export const getLocationNameLabel = (mode?: LocationMode): string | undefined => mode && nameLabels[mode];
