import { emailRegex, urlNotRequired } from './patterns';
import * as sets from './ruleSets';
import type { Constraints, FormErrors, Rules } from './types';
import { validate, validateSingle } from './validate';

test.each<[string, Rules, { passes: unknown[]; fails: unknown[] }]>([
  [
    'presence',
    { presence: { allowEmpty: false } },
    { passes: [false, 0, 'a', [0]], fails: [undefined, null, '', ' \n', [], {}] },
  ],
  ['bare presence', { presence: true }, { passes: ['', [], false], fails: [undefined, null] }],
  ['length', { length: { minimum: 2 } }, { passes: [undefined, 'ab', [1, 2]], fails: ['a', [], 12] }],
  [
    'email',
    { email: true },
    {
      passes: [undefined, 'a.b+c@Mail.example.COM'],
      fails: ['', 'a@b', 'a@b..com', '@b.com', 'a b@c.com', 'a@-b.com', 5],
    },
  ],
  [
    'format',
    { format: { pattern: 'a+|b', flags: 'i' } },
    { passes: [undefined, 'AA', 'b'], fails: ['', 'ab', 'xa', 1] },
  ],
  ['inclusion', { inclusion: { within: [true] } }, { passes: [undefined, true], fails: [false, 'true'] }],
  ['exclusion', { exclusion: { within: [0] } }, { passes: [undefined, 1, '0'], fails: [0] }],
  ['type', { type: 'number' }, { passes: [undefined, 1.5], fails: ['1', Number.NaN] }],
  [
    'numericality',
    { numericality: { greaterThan: 0, lessThanOrEqualTo: 12, onlyInteger: true } },
    { passes: [undefined, null, 12, '3'], fails: [0, 12.5, 13, '', ' ', 'two', true] },
  ],
  [
    'strict numericality',
    { numericality: { strict: true, notEqualTo: 7 } },
    { passes: ['10', '-0.5', 7.5], fails: ['010', '1e3', ' 1', '7'] },
  ],
  [
    'url',
    { url: true },
    {
      passes: [undefined, 'HTTP://Example.com', 'https://me:pw@a-b.co.uk:8080/x?y#z', 'http://8.8.8.8'],
      fails: ['', 'example.com', 'ftp://a.com', 'http://192.168.1.1', 'http://localhost', 'http://a.com/b c'],
    },
  ],
])('%s', (_name, rules, { passes, fails }) => {
  expect(passes.filter((value) => validateSingle(value, rules))).toEqual([]);
  expect(fails.filter((value) => !validateSingle(value, rules))).toEqual([]);
});

test('messages follow the field name unless they are whole sentences', () => {
  const constraints: Constraints = {
    firstName: { presence: { message: 'is required' } },
    'vehicle.mpg': {
      presence: { message: '^Average MPG is missing' },
      numericality: { greaterThan: 0, message: (value: unknown) => `can't be ${value}` },
    },
    again: { equality: { attribute: 'vehicle.mpg' } },
  };
  expect(validate({}, constraints)).toEqual({
    firstName: ['First name is required'],
    'vehicle.mpg': ['Average MPG is missing'],
  });
  expect(validate({ firstName: 'A', vehicle: { mpg: -1 }, again: -1 }, constraints)).toEqual({
    'vehicle.mpg': ["Vehicle mpg can't be -1"],
  });
  expect(() => validate({}, { name: { presense: true } })).toThrow('presense');
});

const season = { seasonStartMonth: '06' };
const place = { name: 'A', latitude: '45.5', longitude: '-50.1', region: '' };

test.each<[string, Constraints, Record<string, unknown>, FormErrors | undefined]>([
  [
    'join, e-mail cleared',
    sets.JOIN_VALIDATIONS,
    { fullName: 'A', email: '', password: '1234567' },
    {
      email: ['Email is not a valid email', 'Email is required'],
      password: ['Password must be at least 8 characters'],
    },
  ],
  [
    'terms refused',
    sets.MARKETING_THIRD_PARTY_VALIDATIONS(true),
    { tos: false },
    { tos: ['Agree to Terms of Use to proceed'] },
  ],
  [
    'forced sign-up untouched',
    sets.MARKETING_JOIN_VALIDATIONS(true),
    { fullName: 'A', email: 'a@b.co', password: '12345678' },
    { region: ['City is required'], tos: ['Agree to Terms of Use to proceed'] },
  ],
  ['confirmation untouched', sets.resetPasswordValidations, { password: '12345678' }, undefined],
  [
    'confirmation differs',
    sets.resetPasswordValidations,
    { password: '12345678', passwordConfirmation: '1' },
    { passwordConfirmation: ['Password confirmation must match password'] },
  ],
  [
    'location, all empty',
    sets.addLocationValidations,
    { phoneNumber: '', email: '', website: ' ' },
    undefined,
  ],
  [
    'location, one part of the season',
    sets.addLocationValidations,
    { ...season, phoneNumber: '555-1234', reservationUrl: 'http://10.0.0.1' },
    {
      phoneNumber: ['Phone number is invalid'],
      reservationUrl: ['Reservation Website is not a valid url'],
      seasonStartDay: ['Season start day is missing'],
      seasonEndMonth: ['Season end month is missing'],
      seasonEndDay: ['Season end day is missing'],
    },
  ],
  [
    'editor, other problem',
    sets.editLocationValidations,
    { name: 'A', problem: 'Other' },
    { additionalComments: ['Additional comments required'] },
  ],
  ['campground', sets.editCampgroundValidations, { ...place, zoomLevel: 12, priceLow: '12.50' }, undefined],
  [
    'campground out of bounds',
    sets.editCampgroundValidations,
    { ...place, latitude: '75', longitude: '-200', zoomLevel: 11.7, priceLow: '12.5', ...season },
    {
      zoomLevel: [
        'You are currently at zoom level 11. The zoom level must be at least 12 to accurately pinpoint the location',
      ],
      latitude: ['Latitude provided is not in the US'],
      longitude: ['Invalid longitude value'],
      priceLow: ['Price low must use 2 decimal places'],
      seasonStartDay: ['Season start day is required when start month is specified'],
    },
  ],
  ['phone', { phone: { phoneFormat: true } }, { phone: '123' }, { phone: ['Invalid phone number'] }],
])('rule set: %s', (_name, constraints, values, errors) => {
  expect(validate(values, constraints)).toEqual(errors);
});

test('long texts that almost match are refused at once', () => {
  const started = performance.now();
  expect(urlNotRequired.test(`http://${'aaaa-1.'.repeat(300)}!`)).toBe(false);
  expect(urlNotRequired.test(`http://${'a'.repeat(2000)}!`)).toBe(false);
  expect(emailRegex.test(`${'a.'.repeat(1000)}a@${'a-'.repeat(1000)}`)).toBe(false);
  expect(performance.now() - started).toBeLessThan(500);
});
