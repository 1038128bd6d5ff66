import { moveStop } from './moveStop';

const stops = ['a', 'b', 'c'].map((id) => ({ id }));

test.each([
  ['a', 1, 'bac'],
  ['c', -1, 'acb'],
  ['a', -1, 'abc'],
  ['c', 1, 'abc'],
  ['gone', 1, 'abc'],
] as const)('%s by %i: %s', (id, step, order) => {
  expect(
    moveStop(stops, id, step)
      .map((stop) => stop.id)
      .join(''),
  ).toBe(order);
});
