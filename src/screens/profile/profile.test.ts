import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { decodeUserEmail } from './decodeUserEmail';
import { getBadgeFill, getLevelFill } from './levels/progress';
import { getUsersRegion } from './page/getUsersRegion';
import { getListPhotos } from './page/lists/getListPhotos';
import { getSocialLinks } from './page/socialLinks';
import { sortCamperTypes } from './sortCamperTypes';

test.each([
  ['First L.', 'First'],
  ['First Middle M. Last', 'First Middle Last'],
  ['Ann B. C.', 'Ann C.'],
  ['  Madonna ', 'Madonna'],
  [undefined, ''],
])('the first name of %j is %j', (name, expected) => expect(getFirstNameFromName(name)).toBe(expected));

test.each([
  ['a%252Bb%2540c.com', 'a+b@c.com'],
  ['a@b.com', 'a@b.com'],
  ['50%2525@b.com', '50%@b.com'],
  ['%@b.com', '%@b.com'],
  [null, null],
])('the address %j is read as %j', (email, expected) => expect(decodeUserEmail(email)).toBe(expected));

test('camper types come in the order of the form, unknown ones first', () => {
  expect(sortCamperTypes(['other', 'tent', 'yurt', 'rv'])).toEqual(['yurt', 'tent', 'rv', 'other']);
});

test.each([
  [{ city: 'Bend', region: 'OR' }, 'Bend, OR'],
  [{ regionName: 'Oregon', region: 'OR' }, 'OR'],
  [{ regionName: 'Ontario', region: 'ON' }, 'Ontario, ON'],
  [{ regionName: 'Oregon' }, 'Oregon'],
  [{ regionName: 'Ontario' }, 'Ontario'],
  [{ city: '', regionName: null, region: null }, ''],
])('%j is shown as %j', (user, expected) => expect(getUsersRegion(user)).toBe(expected));

const urlsOf = (user: object) => getSocialLinks(user).map(({ url }) => url);

test('a handle becomes one segment of the path, whatever was typed', () => {
  expect(urlsOf({ instagram: '@ann.b', twitter: '../x?y=1#z' })).toEqual([
    'https://www.instagram.com/ann.b',
    'https://www.twitter.com/..%2Fx%3Fy%3D1%23z',
  ]);
  expect(urlsOf({ instagram: '..', twitter: '\ud800' })).toEqual([undefined, undefined]);
});

test.each([
  ['example.org/me', 'https://example.org/me'],
  ['HTTP://example.org', 'http://example.org'],
  ['javascript:alert(1)', undefined],
  [' JavaScript:alert(1)', undefined],
  ['data:text/html,hi', undefined],
  ['mailto:ann@example.org', undefined],
  ['https:', undefined],
])('the website %j opens %j', (website, expected) => expect(urlsOf({ website })).toEqual([expected]));

test('a list shows its own photo, and a collage with two more', () => {
  const listOf = (photoUrl: string | null, ...urls: (string | null)[]) => ({
    photoUrl,
    meta: { listItems: [{ meta: {} }, ...urls.map((url) => ({ meta: { campground: { photoUrl: url } } }))] },
  });
  expect(getListPhotos(listOf('own', 'own', 'a', null, 'a', 'b', 'c'))).toEqual(['own', 'a', 'b']);
  expect(getListPhotos(listOf('own', 'a'))).toEqual(['own']);
  expect(getListPhotos(listOf(null, 'a', 'b'))).toEqual(['a']);
  expect(getListPhotos(listOf(null))).toEqual([]);
});

test.each([
  [0, 50, 10],
  [1, 50, 12],
  [25, 50, 60],
  [40, 50, 85],
  [60, 50, 85],
  [7, 0, 10],
  [7, undefined, 10],
])('%d of %j contributions fill %d %% of the bar', (total, target, expected) =>
  expect(getLevelFill(total, target)).toBe(expected),
);

test.each([
  [7, 10, 70],
  [0, 10, 0],
  [77, 50, 100],
])('%d of %d for a badge fill %d %%', (total, next, expected) =>
  expect(getBadgeFill(total, next)).toBe(expected),
);
