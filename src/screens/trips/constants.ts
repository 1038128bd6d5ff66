/*
 * Holds the texts, form field ids and pin image names that the trip screens share. Because the
 * icon table is `as const`, the pin kinds are taken from its keys, and a new entry there widens
 * the type by itself.
 */
import type { TripsSortKey } from '@/store/ui/uiSlice';

export const TRIP_SAVE_ERROR = 'Unable to Save Trip';
export const RECOMMENDED_STOPS_ERROR = 'No Stops Found';

/** Leaves room for every stop on the way. */
export const DESTINATION_ORDER = 100_000_000;

export const TRIP_HOURS_ID = 'trip.targetDriveTime';
export const TRIP_SHAPE_ID = 'trip.roundTrip';
export const TRIP_DISTANCE_TYPE_ID = 'trip.distanceMode';
export const TRIP_DISTANCE_ID = 'trip.targetDistanceMiles';

export const pinIcons = {
  pinDestination: 'icon_pin_destination',
  pinGas: 'icon_pin_gas',
  pinNumber: 'icon_pin_number',
} as const;

export type PinKind = keyof typeof pinIcons;

export const WAYPOINT_PLACEHOLDER = 'Address, campground, national forests';

export const ADD_WAYPOINT_CONFIG = {
  type: 'autoComplete',
  name: 'Stop',
  label: 'Stop',
  placeholder: WAYPOINT_PLACEHOLDER,
} as const;

/**
 * The Record type turns a sort key without a label into a compile error, so the two can't drift
 * apart.
 */
export const TripsSortOptions: Record<TripsSortKey, string> = {
  newToOld: 'Newest to Oldest',
  oldToNew: 'Oldest to Newest',
  name: 'Name (A-Z)',
  nameReverse: 'Name (Z-A)',
};

/** Names the map of a trip and its search. */
export const getTripMapKey = (tripId: string) => `trip_${tripId}`;
