import type { ComponentType } from 'react';
import type { Constraints } from '@/components/form/validation/types';
import { TRIP_DISTANCE_ID, TRIP_DISTANCE_TYPE_ID, TRIP_HOURS_ID, TRIP_SHAPE_ID } from '../constants';
import type { TripAttributes } from '../types';
import { TRIP_PRICE_ID, TRIP_TYPE_ID, VEHICLE_TYPE_ID } from './options';
import { TripDistance } from './steps/TripDistance';
import { TripDistanceType } from './steps/TripDistanceType';
import { TripFeatures } from './steps/TripFeatures';
import { TripName } from './steps/TripName';
import { TripPrice } from './steps/TripPrice';
import { TripShape } from './steps/TripShape';
import { TripType } from './steps/TripType';
import { VehicleDetails } from './steps/VehicleDetails';
import {
  HOURS_VALIDATIONS,
  MILES_VALIDATIONS,
  NAME_VALIDATIONS,
  ONE_WAY_VALIDATIONS,
  ROUND_TRIP_VALIDATIONS,
  VEHICLE_VALIDATIONS,
} from './validations';

export interface TripStep {
  Body: ComponentType;
  title: string;
  /** All that the step may change. */
  fields: string[];
  validations?: Constraints;
  /** The last step builds the trip. */
  isLast?: boolean;
}

const tripType: TripStep = { Body: TripType, title: 'Trip Type', fields: [TRIP_TYPE_ID] };

const places = [TRIP_SHAPE_ID, 'waypoint.start', 'waypoints'];
const oneWayShape: TripStep = {
  Body: TripShape,
  title: 'Trip Shape',
  fields: [...places, 'waypoint.destination'],
  validations: ONE_WAY_VALIDATIONS,
};
const roundTripShape: TripStep = { ...oneWayShape, fields: places, validations: ROUND_TRIP_VALIDATIONS };

const distanceType: TripStep = {
  Body: TripDistanceType,
  title: 'Trip Distance Type',
  fields: [TRIP_DISTANCE_TYPE_ID],
};
const distance = { Body: TripDistance, title: 'Trip Distance' };
const hours: TripStep = { ...distance, fields: [TRIP_HOURS_ID], validations: HOURS_VALIDATIONS };
const miles: TripStep = { ...distance, fields: [TRIP_DISTANCE_ID], validations: MILES_VALIDATIONS };

const price: TripStep = { Body: TripPrice, title: 'Trip Price', fields: [TRIP_PRICE_ID] };

const lastSteps: TripStep[] = [
  {
    Body: VehicleDetails,
    title: 'Vehicle Details',
    fields: [
      VEHICLE_TYPE_ID,
      'vehicle.mpg',
      'vehicle.fuelType',
      'vehicle.trailer',
      'vehicle.trailerLength',
      'vehicle.trailerHeight',
      'vehicle.saveVehicle',
    ],
    validations: VEHICLE_VALIDATIONS,
  },
  { Body: TripFeatures, title: 'Trip Options', fields: ['trip.constraints'] },
  {
    Body: TripName,
    title: 'Trip Name',
    fields: ['trip.name'],
    validations: NAME_VALIDATIONS,
    isLast: true,
  },
];

/** The steps of the wizard, which follow from the choices made so far. */
export function getTripSteps({ recommendStops, roundTrip, distanceMode }: TripAttributes): TripStep[] {
  return [
    tripType,
    roundTrip ? roundTripShape : oneWayShape,
    ...(recommendStops ? [distanceType, distanceMode ? miles : hours, price] : []),
    ...lastSteps,
  ];
}
