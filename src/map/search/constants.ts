/** Below it the search map shows whole states. */
export const MIN_SEARCH_ZOOM_LEVEL = 4;
/** Pins join in clusters up to this zoom. */
export const CLUSTER_MAX_ZOOM_LEVEL = 6;
/** Shrinks the visible bounds, so that no pin lies under the edge of the screen. */
export const MAP_SEARCH_BOUNDS_PADDING = { horizontal: -0.04, vertical: -0.05 };

/** Groups and fields that the filter forms treat in their own way. */
export const fieldIds = {
  MINIMUM_RATING_GROUP: 'minimum-rating-group',
  MINIMUM_RATING_FILTER: 'rating',
  FREE_CAMPING_LOCATIONS_GROUP: 'free-camping-locations-group',
  DRIVE_TIME_GROUP: 'drive-time-group',
  CATEGORIES_GROUP: 'categories-group',
  BOOKABLE_ON_THE_QUARVEL_GROUP: 'bookable-on-the-quarvel-group',
  FEATURES_GROUP: 'features-group',
  ADVANCED_SEARCH_GROUP: 'advanced-search-group',
} as const;

/** Filter ids and option values that the app names itself. */
export const SEARCH_FILTER_OPTION_KEYS = {
  ADVANCED_DISPERSED: 'advanced_dispersed',
  BOOKING_METHOD: 'booking_method',
  CAR_ACCESSIBLE_DISPERSED: 'car_accessible_dispersed',
  DISPERSED: 'dispersed',
  FREE_CAMPING_LOCATIONS: 'free_camping_locations',
  INSTANT_BOOK: 'instant',
  NO_PARKING_REQUIRED: 'no_permit_required',
  OVERNIGHT_PARKING: 'overnight_parking',
  REQUEST_TO_BOOK: 'request',
  DRIVE_TIME: 'drive_time',
  FREE_CAMPING_LOCATIONS_FILTER: 'free_camping_locations',
} as const;

const keys = SEARCH_FILTER_OPTION_KEYS;

/** What the filters screen opens with when something else in the app leads there. */
export const PrefilledSearchFilters = {
  bookingMethod: {
    prefilledFields: { [keys.BOOKING_METHOD]: `${keys.INSTANT_BOOK},${keys.REQUEST_TO_BOOK}` },
    scrollTo: keys.BOOKING_METHOD,
  },
  freeCampingLocations: {
    prefilledFields: {
      [keys.FREE_CAMPING_LOCATIONS]: `${keys.DISPERSED},${keys.OVERNIGHT_PARKING}`,
      [keys.ADVANCED_DISPERSED]: `${keys.CAR_ACCESSIBLE_DISPERSED},${keys.NO_PARKING_REQUIRED}`,
    },
    scrollTo: keys.FREE_CAMPING_LOCATIONS,
  },
};
