import { registerRules } from '@/components/form/validation/registerRules';
import type { Constraints } from '@/components/form/validation/types';
import { TRIP_DISTANCE_ID, TRIP_HOURS_ID } from '../constants';

registerRules({
  /** Of a list whose entries may still be empty. */
  anyChosen: (value, { message }) => (Array.isArray(value) && value.some(Boolean) ? undefined : message),
});

const required = (message: string) => ({ presence: { allowEmpty: false, message: `^${message}` } });

const start = { 'waypoint.start': required('Start Location is required.') };

export const ONE_WAY_VALIDATIONS: Constraints = {
  ...start,
  'waypoint.destination': required('Destination is required.'),
};

export const ROUND_TRIP_VALIDATIONS: Constraints = {
  ...start,
  waypoints: { anyChosen: { message: '^At least 1 waypoint is required for round trips' } },
};

export const HOURS_VALIDATIONS: Constraints = {
  [TRIP_HOURS_ID]: {
    ...required('Drive Hours is required.'),
    numericality: {
      onlyInteger: true,
      greaterThan: 0,
      lessThanOrEqualTo: 12,
      message: '^Hours must be between 1 and 12.',
    },
  },
};

export const MILES_VALIDATIONS: Constraints = {
  [TRIP_DISTANCE_ID]: {
    ...required('Drive Miles is required.'),
    numericality: {
      greaterThanOrEqualTo: 40,
      lessThanOrEqualTo: 999,
      message: '^Miles must be between 40 and 999.',
    },
  },
};

export const VEHICLE_VALIDATIONS: Constraints = {
  'vehicle.mpg': {
    ...required("Average MPG can't be blank."),
    numericality: {
      greaterThan: 0,
      lessThanOrEqualTo: 200,
      message: '^Average MPG must be between 0 and 200.',
    },
  },
};

export const NAME_VALIDATIONS: Constraints = { 'trip.name': required("Trip Name can't be blank.") };
