import type { User } from '@/store/models/resources';
import { getWatchedValues, type Watched } from './getWatchedValues';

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
