/*
 * Checks where texts are cut into words by comparing several case forms of the same input, so a
 * changed cutting rule fails here.
 */
import { sentenceCase } from './strings';
import { camelCase, kebabCase, lowerCase, snakeCase, startCase } from './words';

// Digits become words of their own, so address1 and address_1 share one snake form and can't be
// told apart afterwards; 1st stays whole, but 11th splits.
test.each([
  // text, snake case, camel case
  ['campgroundId', 'campground_id', 'campgroundId'],
  ['HTTP_status', 'http_status', 'httpStatus'],
  ['USNumber', 'us_number', 'usNumber'],
  ['address1', 'address_1', 'address1'],
  ['address_1', 'address_1', 'address1'],
  ['2xl', '2_xl', '2Xl'],
  ['userID', 'user_id', 'userId'],
  ['1st 22nd 4th place', '1st_22nd_4th_place', '1st22nd4thPlace'],
  ['11th 12th 13th', '11_th_12_th_13_th', '11Th12Th13Th'],
  ["user's café", 'users_cafe', 'usersCafe'],
  ['camper’s Straße', 'campers_strasse', 'campersStrasse'],
  ['Ægir', 'aegir', 'aegir'],
  ['global-error-catch', 'global_error_catch', 'globalErrorCatch'],
  ['page[size].max', 'page_size_max', 'pageSizeMax'],
  ['', '', ''],
])('cuts "%s" into words', (text, snake, camel) => {
  expect(snakeCase(text)).toBe(snake);
  expect(camelCase(text)).toBe(camel);
});

test('the other case forms', () => {
  expect(kebabCase('listItems')).toBe('list-items');
  expect(lowerCase('experimentName')).toBe('experiment name');
  // Unlike camelCase, startCase keeps capitals inside a word, so ID survives.
  expect(startCase('mapID_one')).toBe('Map ID One');
  // map also passes the index and the array to sentenceCase.
  expect(['FOO_BAR', 'campgroundName', '', undefined].map(sentenceCase)).toEqual([
    'Foo bar',
    'Campground name',
    '',
    '',
  ]);
});
