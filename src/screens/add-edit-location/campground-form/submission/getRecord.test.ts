/*
 * Checks how `getRecord` turns form values into the record that is sent, with and without loaded
 * questions.
 */
import { getRecord } from './getRecord';

const ask = (key: string) => ({ key, name: key, icon: key, question: key });

// Answers 0, 1 and 2 become true, false and null. `market` was never answered and is sent as null
// too.
test('every question is sent with yes, no or null', () => {
  const questions = { 1: ask('showers'), 2: ask('wifi'), 3: ask('trash'), 4: ask('market') };
  const values = { name: 'Pine Flat', campsiteCount: '1', showers: 0, wifi: 1, trash: 2 };
  const rest = { name: 'Pine Flat', campsiteCount: '1', type: 'campgrounds' };
  expect(getRecord(values, questions)).toEqual({
    ...rest,
    showers: true,
    wifi: false,
    trash: null,
    market: null,
  });
  // Without questions no answers are added.
  expect(getRecord({ name: 'Pine Flat', campsiteCount: '1' }, undefined)).toEqual(rest);
});

// The third argument turns an undefined value into an explicit null.
test('what was emptied since the last save is emptied there, too', () => {
  const record = getRecord({ name: 'Pine Flat', address: undefined }, undefined, true);
  expect(record).toEqual({ name: 'Pine Flat', address: null, type: 'campgrounds' });
});
