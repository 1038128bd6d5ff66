import { followContainer, panelOffset } from './AboveKeyboard';
import { endsAtEnd } from './ScrollView';

const drag = (y: number, targetY?: number) => ({
  layoutMeasurement: { width: 375, height: 600 },
  contentSize: { width: 375, height: 2000 },
  contentOffset: { x: 0, y },
  ...(targetY !== undefined && { targetContentOffset: { x: 0, y: targetY } }),
});

test.each([
  [drag(1320), 100, true],
  [drag(1280), 100, false],
  [drag(1400), 0, true],
  [drag(900, 1400), 0, true],
  [drag(1400, 900), 0, false],
])('%j with a padding of %d ends at the end: %s', (event, padding, expected) => {
  expect(endsAtEnd(event, padding)).toBe(expected);
});

test('the panel follows its area, but not one that shrinks under the keyboard', () => {
  const area = (width: number, height: number) => ({ width, height });
  const follow = (...areas: ReturnType<typeof area>[]) => areas.reduce(followContainer, area(375, 0)).height;
  expect(follow(area(375, 600))).toBe(600);
  expect(follow(area(375, 600), area(375, 650))).toBe(650);
  expect(follow(area(375, 600), area(375, 330))).toBe(600);
  // A turned device, whose new height comes late.
  expect(follow(area(375, 600), area(667, 600), area(667, 300))).toBe(300);
  expect([panelOffset(600, 50, undefined), panelOffset(600, 50, 0), panelOffset(600, 50, 300)]).toEqual([
    600, 550, 250,
  ]);
});
