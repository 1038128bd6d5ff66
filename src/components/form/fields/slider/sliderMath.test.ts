import { getKeyTarget, getSliderValue, snapPosition } from './sliderMath';

test.each([
  { fraction: 55 / 65, min: 0, max: 65, step: 1, value: 55 },
  { fraction: 0.5, min: 0, max: 65, step: 5, value: 35 },
  { fraction: 0.04, min: 0, max: 100, step: 10, value: 0 },
  { fraction: -0.2, min: 18, max: 65, step: 1, value: 18 },
  { fraction: 1.1, min: 0, max: 65, step: 1, value: 65 },
  { fraction: 1, min: 0, max: 65, step: 10, value: 65 },
])('$fraction of $min to $max in steps of $step is $value', ({ fraction, min, max, step, value }) => {
  expect(getSliderValue(fraction, min, max, step)).toBe(value);
});

test.each([
  ['ArrowRight', 21, 25],
  ['ArrowLeft', 21, 20],
  ['ArrowRight', 20, 25],
  ['ArrowDown', 20, 18],
  ['ArrowUp', 63, 65],
  ['ArrowLeft', 18, 18],
  ['End', 21, 65],
  ['Tab', 21, undefined],
])('%s moves a thumb at %i, between 18 and 65 in steps of 5, to %s', (key, value, expected) => {
  expect(getKeyTarget(key, value, 5, 18, 65)).toBe(expected);
});

test('a dragged thumb snaps to whole steps between its bounds', () => {
  const places = [-30, 4, 6, 94, 500].map((wanted) => snapPosition(wanted, 10, 0, 95));
  expect(places).toEqual([0, 0, 10, 90, 95]);
});
