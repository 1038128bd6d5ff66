/*
 * Defines the app's own validation rules, each giving a message on failure and undefined on
 * success. A wrapper turns a rule into one that passes empty values, so a field can be optional
 * and still be checked once filled.
 */
import { usaCoordinateRange } from '@/utils/usaCoordinateRange';
import { getPath } from '../paths';
import { latitudeRegex, longitudeRegex, phoneFormatRegex } from './patterns';
import { builtInRules, isEmptyValue } from './rules';
import type { Rule } from './types';

const allowBlank =
  (rule: Rule): Rule =>
  (value, ...rest) =>
    isEmptyValue(value) ? undefined : rule(value, ...rest);

/**
 * The text is matched before it is converted, so malformed input gets its own message. Both bounds
 * are exclusive: a coordinate exactly on the edge of the range fails.
 */
const coordinate = (axis: 'latitude' | 'longitude', pattern: RegExp): Rule =>
  allowBlank((value) => {
    if (!pattern.test(String(value))) return `^Invalid ${axis} value`;
    const { min, max } = usaCoordinateRange[axis];
    const degrees = Number(value);
    return degrees > min && degrees < max ? undefined : 'provided is not in the US';
  });

/** Rules of the app's own kinds. */
export const fieldRules: Record<string, Rule> = {
  // Depends on another field: comments are demanded just while problem is "Other".
  additionalCommentsRequired: (value, _options, _id, values) =>
    values.problem === 'Other' && isEmptyValue(value) ? 'required' : undefined,
  phoneFormat: allowBlank((value) =>
    typeof value === 'string' && !phoneFormatRegex.test(value) ? '^Invalid phone number' : undefined,
  ),
  emailAllowBlank: allowBlank(builtInRules.email),
  urlAllowBlank: allowBlank(builtInRules.url),
  /** All or nothing: empty while one of the fields it depends on is filled. */
  dependentPresence: (
    value,
    { dependsOn, message }: { dependsOn: string[]; message: string },
    _id,
    values,
  ) =>
    isEmptyValue(value) && dependsOn.some((id) => !isEmptyValue(getPath(values, id))) ? message : undefined,
  validateLatitude: coordinate('latitude', latitudeRegex),
  validateLongitude: coordinate('longitude', longitudeRegex),
};
