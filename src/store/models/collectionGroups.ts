/** Values of `groupName` of the `collections` resource. */
export const NP_GUIDES = 'np_guides';
export const MASTHEAD = 'masthead';
export const ROAD_TRIPS = 'road_trips';
export const ROAD_TRIPS_SEGMENTS = 'road_trip_segments';
