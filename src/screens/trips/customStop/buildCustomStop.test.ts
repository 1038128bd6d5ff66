/*
 * Checks the order that a last stop gets, and the labels that filter parameters turn into.
 */
import { getFilterLabels } from '../overlays/getFilterLabels';
import { buildCustomStop } from './buildCustomStop';

// A last stop gets the order of the final stop plus 99, so 100000000 gives 100000099. A null order
// or an empty list counts as 0 and gives 99. Other stops get no order.
test.each([
  [true, [{ order: 0 }, { order: 100000000 }], { order: 100000099 }],
  [true, [{ order: null }], { order: 99 }],
  [true, [], { order: 99 }],
  [false, [{ order: 5 }], {}],
  [undefined, [{ order: 5 }], {}],
])('last stop: %s, after %j', (isTerminalStop, stops, expected) => {
  expect(buildCustomStop({ name: 'Here', isTerminalStop }, stops)).toEqual({ name: 'Here', ...expected });
});

test.each([
  [{ accommodations: 'rv_park,tent', rating: '4' }, ['Rv park', 'Tent', '4']],
  [{ accommodations: '', rating: 'any' }, ['Any']],
  [{}, []],
  [null, []],
])('%j is told as %j', (filterParams, labels) => {
  expect(getFilterLabels(filterParams as Record<string, string>)).toEqual(labels);
});
