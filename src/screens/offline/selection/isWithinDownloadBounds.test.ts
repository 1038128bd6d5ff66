import { isWithinDownloadBounds } from './isWithinDownloadBounds';

test.each([
  ['small enough', 3.1, 5, 7, true],
  ['too large', 3.3, 5, 7, false],
  ['too far away', 1, 1, 6.9, false],
  ['long and narrow, seen from nowhere yet', 10, 1, undefined, true],
])('%s', (_, width, height, zoom, isWithin) => {
  expect(
    isWithinDownloadBounds(
      [
        [width, height],
        [0, 0],
      ],
      zoom,
    ),
  ).toBe(isWithin);
});

test('nothing in view yet', () => expect(isWithinDownloadBounds()).toBe(true));
