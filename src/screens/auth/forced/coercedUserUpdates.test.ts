import { coercedUserUpdates } from './coercedUserUpdates';

const user = { camperType: ['tent'], city: 'Bend', region: 'OR' };
const moab = { name: 'Moab', region: 'UT' };

test.each([
  [user, {}, user],
  [
    user,
    { camperType: 'rv,cabin', region: moab },
    { camperType: ['rv', 'cabin'], city: 'Moab', region: 'UT' },
  ],
  [user, { camperType: '' }, user],
  [undefined, {}, { camperType: undefined, city: undefined, region: undefined }],
])('a record %j with the form values %j', (record, values, expected) => {
  expect(coercedUserUpdates(record, values)).toEqual(expected);
});
