import { camelKeys, kebabKeys, lowerCaseWithSpace, renameKeys, snakeKeys } from './keyCase';

test('converts keys at every depth and leaves values alone', () => {
  const date = new Date(0);
  expect(camelKeys({ page_size: 2, list_items: [{ user_id: 'some_text', date }], 'a_b.c_d': null })).toEqual({
    pageSize: 2,
    listItems: [{ userId: 'some_text', date }],
    'aB.cD': null,
  });
  expect(camelKeys('some_text')).toBe('some_text');
});

test('keeps the notation of nested parameter names', () => {
  expect(kebabKeys({ 'page[size]': 20, 'filter[campgroundId]': '5', 'a.bC': 1 })).toEqual({
    'page[size]': 20,
    'filter[campground-id]': '5',
    'a.b-c': 1,
  });
  expect(snakeKeys({ 'filter.search.driveTime': 1, address1: 2 })).toEqual({
    'filter.search.drive_time': 1,
    address_1: 2,
  });
});

test('of two keys with one new name the later wins', () => {
  expect(renameKeys({ a: 1, b: 2, c: 3 }, { a: 'b', c: '' })).toEqual({ b: 2, c: 3 });
  expect(renameKeys({ constructor: 1 }, {})).toEqual({ constructor: 1 });
  expect(lowerCaseWithSpace({ experimentName: 1 })).toEqual({ 'experiment name': 1 });
});
