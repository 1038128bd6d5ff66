export const TRIP_TYPE_ID = 'trip.recommendStops';
export const TRIP_PRICE_ID = 'trip.targetPrice';
export const VEHICLE_TYPE_ID = 'vehicle.vehicleType';

export const TRIP_PRICE_OPTIONS = [
  { value: 'any', text: 'Any' },
  { value: 'free', text: 'Free' },
  { value: 'under25', text: 'Under $25' },
  { value: 'under50', text: 'Under $50' },
  { value: 'under100', text: 'Under $100' },
  { value: 'over100', text: 'Over $100' },
];

export const TRIP_PRICE_LABEL_MAPPING: Partial<Record<string, string>> = Object.fromEntries(
  TRIP_PRICE_OPTIONS.map(({ value, text }) => [value, text]),
);

/** What the route can avoid. */
export const TRIP_CONSTRAINT_OPTIONS = [
  { name: 'avoidHighways', label: 'Highways' },
  { name: 'avoidFerries', label: 'Ferries' },
  { name: 'avoidToll', label: 'Tolls' },
];

export const VEHICLE_FUEL_TYPE_OPTIONS = [
  { name: 'regular', label: 'Regular' },
  { name: 'midgrade', label: 'Mid-grade' },
  { name: 'premium', label: 'Premium' },
  { name: 'diesel', label: 'Diesel' },
  { name: 'electric', label: 'Electric/None' },
];
