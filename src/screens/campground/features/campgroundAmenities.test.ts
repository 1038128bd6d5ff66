import { getCampgroundAmenities } from './campgroundAmenities';

const groups = { features: ['firesAllowed', 'wifi'], rvFeatures: ['bigRigFriendly'], access: ['driveIn'] };
const forVehicles = ['rvFeatures', 'electricAmperage', 'maxVehicleLengthFt'];

test.each<[string, string[], object | undefined, string[]]>([
  ['what a place has', ['features'], { firesAllowed: true, wifi: false }, ['Fires Allowed']],
  [
    'hookups up to the amperage, after the options',
    forVehicles,
    { bigRigFriendly: true, electricAmperage: 50, maxVehicleLengthFt: 35 },
    ['Big Rig Friendly', '30 Amp Hookups', '50 Amp Hookups', 'Max Length: 35 ft.'],
  ],
  ['the lower hookup alone', forVehicles, { electricAmperage: 30 }, ['30 Amp Hookups']],
  ['no hookup below both', forVehicles, { electricAmperage: 20, maxVehicleLengthFt: 0 }, []],
  ['no value that was not asked for', ['features'], { electricAmperage: 50 }, []],
  ['every option without a place', ['access', 'maxVehicleLengthFt'], undefined, ['Drive In']],
])('lists %s', (_case, names, place, labels) => {
  const amenities = getCampgroundAmenities(names, groups, place as Record<string, unknown>);
  expect(amenities.map(({ label }) => label)).toEqual(labels);
});

test('before the filters have loaded, values are known', () => {
  expect(
    getCampgroundAmenities(forVehicles, undefined, { bigRigFriendly: true, maxVehicleLengthFt: 40 }),
  ).toEqual([
    {
      key: 'maxVehicleLengthFt',
      label: 'Max Length: 40 ft.',
      icon: 'maxVehicleLengthFt',
      value: 'maxVehicleLengthFt',
    },
  ]);
});
