/*
 * Holds the constraint sets of the app's forms, each mapping field ids to the rules they must
 * meet. Small shared pieces for presence, passwords, identity and phone numbers are spread into
 * the larger sets, so a change to one piece reaches every set built from it. Two sets are
 * functions, because their fields depend on what the form asks for. The location sets also use the
 * rule kinds for blank values, coordinates and dependent fields.
 */
import { phoneFormatRegexNotRequired, twoOrZeroDecimalPlaceRegex, urlNotRequired } from './patterns';
import type { Constraints, Message } from './types';

const present = (message: Message) => ({ presence: { allowEmpty: false, message } });
const required = present('is required');

const password = { ...required, length: { minimum: 8, message: 'must be at least 8 characters' } };
const requiredEmail = { email: true, ...required };
const identity: Constraints = { fullName: present('^Name is required'), email: requiredEmail };

const tosMessage = '^Agree to Terms of Use to proceed';
/**
 * Presence alone would not insist on agreement; the inclusion rule accepts nothing but true. Both
 * carry the same message.
 */
const tos: Constraints = {
  tos: { ...present(tosMessage), inclusion: { within: [true], message: tosMessage } },
};

/**
 * Asks just for presence; the 8-character minimum applies where a password is chosen.
 */
export const SIGNIN_VALIDATIONS: Constraints = { username: required, password: required };

export const JOIN_VALIDATIONS: Constraints = { ...identity, password };

/**
 * Spreading false adds nothing, so without a region question the set has no region key.
 */
export const MARKETING_JOIN_VALIDATIONS = (asksForRegion: boolean): Constraints => ({
  ...JOIN_VALIDATIONS,
  ...(asksForRegion && { region: present('^City is required') }),
  ...tos,
});

/**
 * With the personal fields hidden, the terms are all that is checked.
 */
export const MARKETING_THIRD_PARTY_VALIDATIONS = (hidesPersonalFields: boolean): Constraints => ({
  ...(!hidesPersonalFields && identity),
  ...tos,
});

export const passwordRequestResetValidations: Constraints = { email: requiredEmail };

export const resetPasswordValidations: Constraints = {
  password,
  passwordConfirmation: { equality: { attribute: 'password', message: 'must match password' } },
};

export const changePasswordValidations: Constraints = { currentPassword: required, password };

/**
 * The email has a format rule but, unlike in the identity set, no presence rule.
 */
export const editProfileValidations: Constraints = {
  firstName: required,
  lastName: required,
  email: { email: true },
  camperType: present('^Camper type is required'),
};

export const FEEDBACK_VALIDATIONS: Constraints = { feedback: present('^Feedback is required') };

export const EDIT_REVIEW_VALIDATIONS: Constraints = {
  title: present('^Title is required'),
  body: present('^Body is required'),
};

export const EDIT_LIST_VALIDATIONS: Constraints = { title: present('^Name is required') };

export const CUSTOM_STOP_VALIDATION: Constraints = { name: present('^Name is required') };

export const REPORT_CONTENT_VALIDATIONS: Constraints = { reason: present('^Reason is required') };

/**
 * The first argument is the message; the rest are ids of fields that, once filled, make this one
 * required.
 */
const dependentPresence = (message: string, ...dependsOn: string[]) => ({
  dependentPresence: { dependsOn, message },
});
const missing = (...dependsOn: string[]) => dependentPresence('is missing', ...dependsOn);
const phoneNumber = { format: { pattern: phoneFormatRegexNotRequired, message: 'is invalid' } };

/**
 * Each season field names the other three. With just seasonStartMonth filled, the other three each
 * report "is missing"; with all four empty, none does.
 */
export const addLocationValidations: Constraints = {
  website: { urlAllowBlank: true },
  email: { emailAllowBlank: true },
  phoneNumber,
  reservationUrl: {
    format: { pattern: urlNotRequired, flags: 'i', message: '^Reservation Website is not a valid url' },
  },
  reservationPhoneNumber: phoneNumber,
  // All four or none.
  seasonStartMonth: missing('seasonStartDay', 'seasonEndMonth', 'seasonEndDay'),
  seasonStartDay: missing('seasonStartMonth', 'seasonEndMonth', 'seasonEndDay'),
  seasonEndMonth: missing('seasonEndDay', 'seasonStartMonth', 'seasonStartDay'),
  seasonEndDay: missing('seasonEndMonth', 'seasonStartMonth', 'seasonStartDay'),
};

/**
 * The shared rules are spread last, so a key added to them would replace one of the same name
 * written above.
 */
export const editLocationValidations: Constraints = {
  additionalComments: { additionalCommentsRequired: true },
  name: required,
  ...addLocationValidations,
};

/**
 * Rounds down so the message cannot contradict the limit: 11.9 fails and reads as 11, where
 * rounding to the nearest would say 12.
 */
const zoomLevelMessage = (value: unknown) =>
  `^You are currently at zoom level ${Math.floor(Number(value))}. The zoom level must be at least 12 to accurately pinpoint the location`;
/**
 * "12" and "12.50" pass, "12.5" fails.
 */
const price = { format: { pattern: twoOrZeroDecimalPlaceRegex, message: 'must use 2 decimal places' } };

/**
 * Season fields are tied in pairs here, unlike in the location sets: a start day with its month is
 * enough, and the end may stay empty.
 */
export const editCampgroundValidations: Constraints = {
  name: required,
  zoomLevel: { numericality: { greaterThanOrEqualTo: 12, message: zoomLevelMessage } },
  latitude: { ...required, validateLatitude: true },
  longitude: { ...required, validateLongitude: true },
  priceHigh: price,
  priceLow: price,
  region: { presence: true },
  website: { urlAllowBlank: true },
  email: { emailAllowBlank: true },
  // A day needs its month and a month its day.
  seasonStartDay: dependentPresence('is required when start month is specified', 'seasonStartMonth'),
  seasonStartMonth: dependentPresence('is required when start day is specified', 'seasonStartDay'),
  seasonEndDay: dependentPresence('is required when end month is specified', 'seasonEndMonth'),
  seasonEndMonth: dependentPresence('is required when end day is specified', 'seasonEndDay'),
};
