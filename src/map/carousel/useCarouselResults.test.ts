/*
 * Checks the order that `sortForCarousel` makes and the case in which it hands back its input.
 */
import { toListedPlace } from '../search/listedPlace';
import { sortForCarousel } from './useCarouselResults';

const at = (longitude?: number | string, latitude?: number | string) =>
  toListedPlace({ id: `${longitude},${latitude}`, longitude, latitude });

test('results run from the north-east corner of their box', () => {
  // The corner is [-99, 41]: [-100, 40] is about 87 miles from it, [-101, 41] about 104 and [-99,
  // 39] about 138.
  const results = [at(-101, 41), at('-99', '39'), at(-100, 40)];
  expect(sortForCarousel(results).map(({ id }) => id)).toEqual(['-100,40', '-101,41', '-99,39']);
});

test('with a place that has no position the order stays', () => {
  const results = [at(-101, 41), at(), at(-100, 40)];
  expect(sortForCarousel(results)).toBe(results);
});
