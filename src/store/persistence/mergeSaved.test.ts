import { mergeSaved } from './mergeSaved';

const list = { title: 'Coast', note: undefined, tags: ['sea'] };

test.each([
  ['what only this tab changed stays', { a: 1 }, { a: 1 }, { a: 2 }, { a: 2 }],
  ['what only the other tab changed counts', { a: 1 }, { a: 2 }, { a: 1 }, { a: 2 }],
  ['both changes of one record meet', { a: 1, b: 1 }, { a: 2, b: 1 }, { a: 1, b: 2 }, { a: 2, b: 2 }],
  [
    'a record made here stays, one made there comes',
    {},
    { there: list },
    { here: 1 },
    { there: list, here: 1 },
  ],
  [
    'the first record of a kind may be made in both',
    {},
    { lists: { there: list } },
    { lists: { here: list } },
    { lists: { there: list, here: list } },
  ],
  ['what was deleted there goes', { a: list }, {}, { a: list }, {}],
  ['what was deleted here does not come back', { a: list }, { a: { title: 'Coast', tags: ['sea'] } }, {}, {}],
  [
    'a sign-out there counts',
    { session: { userId: '7' } },
    { session: null },
    { session: { userId: '7' } },
    { session: null },
  ],
])('%s', (_name, before, saved, current, expected) => {
  expect(mergeSaved(before, saved, current)).toEqual(expected);
});

test('what nobody changed stays the same object', () => {
  const current = { models: { 1: { ...list, lastShown: 5 } } };
  expect(
    mergeSaved({ models: { 1: list } }, JSON.parse(JSON.stringify({ models: { 1: list } })), current),
  ).toBe(current);
});
