/*
 * Holds the rules for the campground form, both for what may be entered and for which location
 * fields apply. Loading the module registers two custom rules, which the constraints below then
 * refer to by name.
 */
import { registerRules } from '@/components/form/validation/registerRules';
import { isEmptyValue } from '@/components/form/validation/rules';
import type { Constraints } from '@/components/form/validation/types';
import { validateSingle } from '@/components/form/validation/validate';

registerRules({
  // The count is optional, so an empty value passes. Otherwise it has to be a number above 0, and
  // `strict` also refuses spellings such as "07".
  numCampsites: (value) =>
    isEmptyValue(value)
      ? undefined
      : validateSingle(value, { numericality: { greaterThan: 0, strict: true } }),
  // Compares two values of the form and ignores its own. Only an explicit true on both sides
  // fails.
  accessValidation: (_value, _options, _id, { accessDrive, accessHike }) =>
    accessDrive === true && accessHike === true
      ? '^A campground cannot be both Drive In and Hike In'
      : undefined,
});

export const LOCATION_VALIDATION = {
  presence: { allowEmpty: false },
  type: 'number',
  exclusion: [0],
};

/** Passes while a position is set. */
export const LOCATION_DEPENDS_ON: Constraints = {
  latitude: LOCATION_VALIDATION,
  longitude: LOCATION_VALIDATION,
};

/** Only an absent value is none of no choices. */
const absence = { inclusion: [] };

/** Passes while no position is set. */
export const ADD_CAMPGROUND_DEPENDS_ON: Constraints = { latitude: absence, longitude: absence };

/**
 * Without a point both coordinates fail, each under its own key.
 */
export const CAMPGROUND_NAME_AND_LOCATION_VALIDATIONS: Constraints = {
  name: { presence: { allowEmpty: false, message: '^A Campground Name is required.' } },
  ...LOCATION_DEPENDS_ON,
};

export const GENERAL_INFO_VALIDATIONS: Constraints = { campsiteCount: { numCampsites: true } };

export const CONTACT_INFO_VALIDATIONS: Constraints = {
  website: { url: true },
  reservationPhoneNumber: { phoneFormat: true },
  reservationUrl: { url: true },
  phoneNumber: { phoneFormat: true },
  email: { email: true },
};

/**
 * Attached to one of the two boxes, so that the conflict is reported once, under `accessDrive`.
 */
export const ACCESS_TYPES_VALIDATIONS: Constraints = { accessDrive: { accessValidation: true } };
