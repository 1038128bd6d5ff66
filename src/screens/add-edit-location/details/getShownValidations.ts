import omit from 'lodash/omit';
import type { Constraints } from '@/components/form/validation/types';
import type { LocationMode } from '../locationTypeOptions';
import { isEstablished } from './locationType';

const bookingFields = ['reservationUrl', 'reservationPhoneNumber'];
const seasonFields = ['seasonStartMonth', 'seasonStartDay', 'seasonEndMonth', 'seasonEndDay'];

/** The rules of the fields that the details form shows for this kind of place: no other can be mended there. */
export function getShownValidations(validations: Constraints, locationType: LocationMode): Constraints {
  if (isEstablished(locationType)) return validations;
  const hasSeason = locationType === 'dump' || locationType === 'water';
  return omit(validations, [...bookingFields, ...(hasSeason ? [] : seasonFields)]);
}
