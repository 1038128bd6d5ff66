import { camel } from '../naming';

type Option = [value: string, name: string, description?: string];

interface FilterSeed {
  description: string;
  control: 'radio' | 'multi_select' | 'drive_time';
  options: Option[];
  defaultValue?: string;
  collapseAfter?: number;
  minOfflineVersion?: string;
}

const halfHours = Array.from({ length: 10 }, (_, index) => (index + 1) / 2);

const driveTimes: Option[] = [
  // The slider's first position is its unreachable left end.
  ['0m', '0 minutes'],
  ...halfHours.map((hours): Option => {
    if (hours < 1) return ['30m', '30 minutes'];
    return [`${hours}h`, hours === 1 ? '1 hour' : `${hours} hours`];
  }),
  ['any', 'Any driving time'],
];

const filters: Record<string, FilterSeed> = {
  rating: {
    description: 'Minimum rating',
    control: 'radio',
    defaultValue: 'any',
    options: [
      ['any', 'Any rating'],
      ['3', '3 stars and up'],
      ['4', '4 stars and up'],
      ['5', '5 stars'],
    ],
  },
  free_camping_locations: {
    description: 'Free places to stay',
    control: 'multi_select',
    options: [
      ['dispersed', 'Dispersed Camping', 'Camp on public land, without services.'],
      ['overnight_parking', 'Overnight Parking', 'One night in a lot or rest area.'],
    ],
  },
  advanced_dispersed: {
    description: 'Dispersed camping details',
    control: 'multi_select',
    options: [
      ['car_accessible_dispersed', 'Car Accessible', 'No need for high clearance.'],
      ['no_permit_required', 'No Permit Required'],
    ],
  },
  drive_time: {
    description: 'Driving time',
    control: 'drive_time',
    defaultValue: 'any',
    options: driveTimes,
    // Drive times need the route service.
    minOfflineVersion: '99.0',
  },
  categories_v_2: {
    description: 'Kind of campground',
    control: 'multi_select',
    options: [
      ['public', 'Public Campgrounds'],
      ['private', 'Private Campgrounds'],
      ['rv_park', 'RV Parks'],
      ['dump', 'Dump Stations'],
      ['water', 'Water Stations'],
    ],
  },
  booking_method: {
    description: 'Bookable on The Quarvel',
    control: 'multi_select',
    options: [
      ['instant', 'Instant Book', 'Confirmed right away.'],
      ['request', 'Request to Book', 'The host answers within a day.'],
    ],
  },
  accommodations: {
    description: 'Site types',
    control: 'multi_select',
    collapseAfter: 4,
    options: [
      ['tent', 'Tent Sites'],
      ['rv', 'RV Sites'],
      ['cabin', 'Cabins'],
      ['group', 'Group Sites'],
      ['horse', 'Equestrian Sites'],
      ['yurt', 'Yurts'],
      ['tent_cabin', 'Tent Cabins'],
    ],
  },
  access: {
    description: 'Access',
    control: 'multi_select',
    options: [
      ['drive-in', 'Drive-In'],
      ['walk-in', 'Walk-In'],
      ['hike-in', 'Hike-In'],
      ['boat-in', 'Boat-In'],
    ],
  },
  features: {
    description: 'Features',
    control: 'multi_select',
    collapseAfter: 6,
    options: [
      ['drinking_water', 'Drinking Water'],
      ['toilets', 'Toilets'],
      ['showers', 'Showers'],
      ['pets_allowed', 'Pets Allowed'],
      ['fires_allowed', 'Fires Allowed'],
      ['picnic_table', 'Picnic Tables'],
      ['trash', 'Trash'],
      ['wifi', 'Wifi'],
      ['phone_service', 'Phone Service'],
      ['firewood', 'Firewood Available'],
      ['market', 'General Store'],
      ['laundry', 'Laundry'],
      ['alcohol_allowed', 'Alcohol Allowed'],
      ['ada_access', 'ADA Accessible'],
    ],
  },
  rv_features: {
    description: 'RV features',
    control: 'multi_select',
    collapseAfter: 4,
    options: [
      ['electric_hookups', 'Electric Hookups'],
      ['water_hookups', 'Water Hookups'],
      ['sewer_hookups', 'Sewer Hookups'],
      ['sanitary_dump', 'Sanitary Dump'],
      ['big_rig_friendly', 'Big Rig Friendly'],
      ['driveway_pull_through', 'Pull Through Sites'],
    ],
  },
  max_vehicle_length: {
    description: 'Vehicle length',
    control: 'radio',
    defaultValue: 'any',
    options: [
      ['any', 'Any length'],
      ...[20, 25, 30, 35, 40].map((feet): Option => [`${feet}`, `${feet} ft and up`]),
    ],
  },
};

/** Where no icon of the app has the option's name: a picture of the app, or nothing. */
const optionPictures: Record<string, string | null> = {
  dispersed: 'pin_dispersed',
  overnight_parking: 'pin_parking',
  public: 'pin_public',
  private: 'pin_private',
  rv_park: 'pin_rv_park',
  dump: 'pin_dump',
  water: 'pin_water',
  car_accessible_dispersed: null,
  no_permit_required: null,
  instant: null,
  request: null,
};

const getOptionIcon = (value: string) => (value in optionPictures ? optionPictures[value] : camel(value));

export const filterDefinitions = Object.entries(filters).map(([id, filter]) => ({
  id,
  type: 'search-filters',
  'control-type': filter.control,
  description: filter.description,
  options: filter.options.map(([value, name, description]) => ({
    value,
    'display-name': name,
    description: description ?? null,
    icon: filter.control === 'multi_select' ? getOptionIcon(value) : null,
  })),
  'filter-meta': {
    'default-value': filter.defaultValue ?? null,
    'collapse-after': filter.collapseAfter ? { mobile: filter.collapseAfter } : null,
    'min-available-offline-version': filter.minOfflineVersion ?? '1.0',
  },
}));

export const sortOptions = {
  recommended: 'Recommended',
  distance: 'Distance',
  '-rating,-reviews-count': 'Highest Rated',
  '-reviews-count': 'Most Reviewed',
  'name-raw': 'Name (A-Z)',
};

const filter = (id: string) => ({ type: 'search-filters', id });
const group = (groupId: string, name: string, ...content: object[]) => ({
  type: 'search-filter-group',
  'group-id': groupId,
  name,
  content,
});
const preview = { type: 'search-filter-component', id: 'drive-time-preview' };

const freeCamping = group('free-camping-locations', 'Free camping', filter('free_camping_locations'), {
  type: 'search-filter-copy-group',
  'group-id': 'plus-more-copy',
  copy: 'Free places are checked by campers. Read the latest reviews before you drive out.',
});
const dispersedDetails = group('advanced-search', 'Dispersed camping', filter('advanced_dispersed'));
const driveTime = group('drive-time', 'Driving time', preview, filter('drive_time'));

export const filterPanels = {
  'filters-panel': [
    group('minimum-rating', 'Minimum rating', filter('rating')),
    driveTime,
    group('categories', 'Kind of place', filter('categories_v_2')),
    { ...freeCamping, highlighted: true },
    { ...dispersedDetails, highlighted: true },
    group('bookable-on-the-quarvel', 'Bookable on The Quarvel', filter('booking_method')),
    group('accommodations', 'Site types', filter('accommodations')),
    group('access', 'Access', filter('access')),
    group('features', 'Features', filter('features')),
    group('rv-features', 'RV and trailer', filter('rv_features')),
    group('max-vehicle-length', 'Vehicle length', filter('max_vehicle_length')),
  ],
  'free-camping-drawer-filters-panel': [freeCamping, dispersedDetails],
  'drive-time-drawer-filters-panel': [driveTime],
};
