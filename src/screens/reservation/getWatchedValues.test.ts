import type { User } from '@/store/models/resources';
import { getWatchedValues, type Watched, withoutOldSite } from './getWatchedValues';

const alone = { guestCount: 1 };
const family = { guestCount: 4 };

test.each<[string, unknown, Watched['pricing'], Watched['pricing'], unknown]>([
  ['nothing is known', {}, undefined, undefined, alone],
  ['the server knows the guests', undefined, undefined, family, family],
  [
    'the server asks for adults',
    alone,
    alone,
    { adultCount: 0, childCount: 0 },
    { adultCount: 1, childCount: 0, guestCount: 0 },
  ],
  ['the server has other guests at the first look', alone, undefined, family, family],
  ['the camper now comes alone', alone, family, family, undefined],
  ['the camper has chosen', { guestCount: 3 }, alone, family, undefined],
])('the guests of the form when %s', (_, pricingInformation, before, served, expected) => {
  const changes = getWatchedValues({ pricingInformation }, { pricing: before }, { pricing: served });
  expect(changes).toEqual(expected ? { pricingInformation: expected } : {});
});

test('a sign-in fills in who books, and the e-mail once it is known', () => {
  const user = { id: '5', type: 'users', name: 'Sam' } as User;
  const values = { pricingInformation: alone, name: 'typed' };
  const signedIn = { userId: '5' };
  const known = { userId: '5', email: 'sam@quarvel.test' };
  expect(getWatchedValues(values, {}, signedIn, user)).toEqual({ userId: '5', name: 'Sam' });
  expect(getWatchedValues(values, signedIn, known, user)).toEqual({ email: 'sam@quarvel.test' });
  expect(getWatchedValues(values, known, known, user)).toEqual({});
});

test('a booking bears the full name as soon as it is known, unless the camper has typed another', () => {
  const user = { id: '5', type: 'users', name: 'Ada A.', fullName: 'Ada Ash' } as User;
  const before = { userId: '5' };
  const now = { userId: '5', fullName: 'Ada Ash' };
  const values = { pricingInformation: alone, name: 'Ada A.' };
  expect(getWatchedValues(values, {}, now, user)).toMatchObject({ name: 'Ada Ash' });
  expect(getWatchedValues(values, before, now, user)).toEqual({ name: 'Ada Ash' });
  expect(getWatchedValues({ ...values, name: 'Bo' }, before, now, user)).toEqual({});
});

const june = { startDate: '2030-06-01', endDate: '2030-06-03' };
const noSite = { campsiteId: null, campgroundAccommodationId: null };

test.each([
  ['other dates', june, { endDate: '2030-06-04' }, noSite],
  ['the same dates', june, { ...june }, {}],
  ['the first dates', {}, june, {}],
])('%s and the chosen site', (_, saved, changes, expected) => {
  expect(withoutOldSite(changes, saved)).toEqual({ ...changes, ...expected });
  const values = { pricingInformation: alone };
  expect(getWatchedValues(values, { stay: saved }, { stay: { ...saved, ...changes } })).toEqual(expected);
});
