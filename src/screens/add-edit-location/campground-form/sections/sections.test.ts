/*
 * Checks the configuration of the sections from three sides: which sections and rows each category
 * has, what the rows read for given values, and which fields the validations refuse. The first two
 * go through `campgroundSectionsByCategory`, the last runs the constraints through the form's own
 * `validate`.
 */
import type { Constraints } from '@/components/form/validation/types';
import { validate } from '@/components/form/validation/validate';
import type { campgroundCategories } from '../categories';
import { campgroundSectionsByCategory } from './campgroundSectionsByCategory';
import {
  ACCESS_TYPES_VALIDATIONS,
  ADD_CAMPGROUND_DEPENDS_ON,
  CAMPGROUND_NAME_AND_LOCATION_VALIDATIONS,
  CONTACT_INFO_VALIDATIONS,
  GENERAL_INFO_VALIDATIONS,
  LOCATION_DEPENDS_ON,
} from './validations';

/**
 * Maps each section that is asked to the labels of its rows. Null sections drop out, and the rest
 * keep their order.
 */
const getShown = (category: (typeof campgroundCategories)[number]) =>
  Object.fromEntries(
    Object.entries(campgroundSectionsByCategory[category]).flatMap(([key, section]) =>
      section ? [[key, section.summary?.content.map(({ label }) => label)]] : [],
    ),
  );

// Joining the keys makes the order part of the check, which comparing objects would not do.
test('each category asks for its own sections, in order, with its own rows', () => {
  const established = getShown('established');
  const dispersed = getShown('dispersed');
  const parking = getShown('parking');
  expect(Object.keys(established).join()).toBe(
    'nameAndLocation,general,contactInformation,operator,pricing,season,checkInOut,accessTypes,accommodations,amenities,rv',
  );
  expect(Object.keys(dispersed).join()).toBe('nameAndLocation,general,pricing,accommodations,amenities,rv');
  expect(Object.keys(parking).join()).toBe('nameAndLocation,general,amenities,rv');
  expect(established.amenities).toHaveLength(13);
  // `toMatchObject` ignores sections not named here, but the arrays have to match in full, so an
  // extra row fails. General is compared with the established one because both categories should
  // show the same rows.
  expect(dispersed).toMatchObject({
    general: established.general,
    accommodations: ['Tent', 'Group', 'RV'],
    amenities: ['Drinking Water'],
    rv: [],
  });
  expect(parking).toMatchObject({
    general: ['Description', 'Directions'],
    amenities: ['Drinking Water', 'Electric Hookups', 'Market', 'Showers', 'Toilets', 'Trash'],
    rv: established.rv,
  });
});

/**
 * Reads the rows of an established campground as a map from label to text. Labels have to be
 * unique across its sections, or a later row would replace an earlier one.
 */
const show = (values: object) => {
  const rows = Object.values(campgroundSectionsByCategory.established).flatMap(
    (section) => section?.summary?.content ?? [],
  );
  const shown = rows.map(({ label, accessor }) => [label, accessor({ ...values })]);
  // Drops empty rows, and also the operator's, whose value is an object even when nothing was
  // chosen. Without this the first case, no values at all, would not read as `{}`.
  return Object.fromEntries(shown.filter(([, value]) => value && typeof value !== 'object'));
};

// The date strings carry no offset, so they are parsed and formatted in local time and the results
// don't depend on the machine's time zone. The pricing cases show that a free campground hides its
// prices and that a price of 0 gives no row.
test.each([
  [{}, {}],
  [
    { priceLow: 8, priceHigh: 50 },
    { 'Min Price': '$8', 'Max Price': '$50' },
  ],
  [{ free: true, priceLow: 8, priceHigh: 50 }, { 'Free Camping': 'Yes' }],
  [{ free: false, priceLow: 0 }, { 'Free Camping': 'No' }],
  [{ season: false, seasonStart: '2026-05-01T12:00:00' }, { 'Season Open': 'May 01' }],
  [{ season: true }, { 'Season Open': 'Year Around', 'Season Close': 'Year Around' }],
  [
    { checkInTime: '2026-05-01T15:00:00', checkOutTime: '2026-05-01T11:30:00' },
    { 'Check In Time': '3 P.M.', 'Checkout Time': '11:30 A.M.' },
  ],
  [{ checkInTime: '2026-05-01T12:00:00' }, { 'Check In Time': '12 P.M.' }],
  [
    { accessBoat: true, accessHike: false },
    { 'Boat In': 'Yes', 'Hike In': 'No' },
  ],
  [
    { showers: 0, wifi: 1, trash: 2, market: null },
    { Showers: 'Yes', Wifi: 'No', Trash: 'Unsure' },
  ],
  [{ addressObject: { city: 'Bend', regionName: 'Oregon' } }, { City: 'Bend', State: 'Oregon' }],
])('%j reads %j', (values, rows) => {
  expect(show(values)).toEqual(rows);
});

/**
 * A complete place, from which the cases below take away or replace one part.
 */
const place = { name: 'Pine Flat', latitude: 44.1, longitude: -121.3 };

// Each case names the values, the rules and the fields expected to fail, in the order of the
// rules. The two `DEPENDS_ON` sets are conditions rather than input checks: failing there means
// that a dependent field doesn't apply. Hence `place` passes the first set of rules but fails
// `ADD_CAMPGROUND_DEPENDS_ON`. The emptied contact fields show a difference between the rules: an
// empty website or email is refused, an empty phone number is not.
test.each<[string, Constraints, object, string[]]>([
  ['a campground', CAMPGROUND_NAME_AND_LOCATION_VALIDATIONS, place, []],
  ['one without a name', CAMPGROUND_NAME_AND_LOCATION_VALIDATIONS, { ...place, name: ' ' }, ['name']],
  ['one without a point', CAMPGROUND_NAME_AND_LOCATION_VALIDATIONS, { name: 'x' }, ['latitude', 'longitude']],
  ['a point of 0', LOCATION_DEPENDS_ON, { latitude: 0, longitude: -121 }, ['latitude']],
  ['no point', ADD_CAMPGROUND_DEPENDS_ON, { latitude: null }, []],
  ['a point', ADD_CAMPGROUND_DEPENDS_ON, place, ['latitude', 'longitude']],
  ['no count', GENERAL_INFO_VALIDATIONS, { campsiteCount: '' }, []],
  ['12 sites', GENERAL_INFO_VALIDATIONS, { campsiteCount: '12' }, []],
  ['0 sites', GENERAL_INFO_VALIDATIONS, { campsiteCount: '0' }, ['campsiteCount']],
  ['-3 sites', GENERAL_INFO_VALIDATIONS, { campsiteCount: '-3' }, ['campsiteCount']],
  ['07 sites', GENERAL_INFO_VALIDATIONS, { campsiteCount: '07' }, ['campsiteCount']],
  ['no contact', CONTACT_INFO_VALIDATIONS, {}, []],
  [
    'emptied fields',
    CONTACT_INFO_VALIDATIONS,
    { website: '', email: '', phoneNumber: '' },
    ['website', 'email'],
  ],
  ['drive and walk in', ACCESS_TYPES_VALIDATIONS, { accessDrive: true, accessWalk: true }, []],
  ['drive and hike in', ACCESS_TYPES_VALIDATIONS, { accessDrive: true, accessHike: true }, ['accessDrive']],
])('%s', (_what, rules, values, failing) => {
  // `validate` may return nothing when all rules pass; the fallback turns that into an empty list.
  expect(Object.keys(validate({ ...values }, rules) ?? {})).toEqual(failing);
});
