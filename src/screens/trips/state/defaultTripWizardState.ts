import type { TripValues } from '../types';

export const DEFAULT_TRIP_WIZARD_STATE: TripValues = {
  trip: {
    type: 'trips',
    recommendStops: true,
    roundTrip: false,
    distanceMode: false,
    targetDriveTime: null,
    targetDistanceMiles: null,
    targetPrice: 'any',
    constraints: [],
    helpGas: true,
  },
  vehicle: {
    type: 'vehicles',
    vehicleType: 'car',
    mpg: 25,
    fuelType: 'regular',
    trailer: false,
    saveVehicle: true,
  },
  waypoint: { start: null, destination: null },
  waypoints: [],
};
