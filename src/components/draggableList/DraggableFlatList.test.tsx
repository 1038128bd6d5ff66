/*
 * Tests the snap arithmetic by itself, then a drawn list under fake timers. Points are distances
 * from the top, so index 0 of `[300, 800]` is the drawer pulled up and index 1 the drawer at rest
 * below.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import { renderKit } from '../testing/renderKit';
import { Text } from '../text';
import { DraggableFlatList, type DraggableListRef } from '.';
import { clampToPoints, nearestPoint, projectedEnd } from './snapPoints';

// A fast drag of 20 is enough to reach the upper point. Without speed, 800 - 250 = 550 lies as far
// from 300 as from 800, and the upper one is expected.
test.each([
  ['flung up', -20, -900, 0],
  ['flung down', 20, 900, 1],
  ['released half way', -250, 0, 0],
  ['let go', -100, 0, 1],
])('a drawer at 800 that is %s snaps', (_, translation, velocity, expected) => {
  expect(nearestPoint([300, 800], projectedEnd(800, translation, velocity))).toBe(expected);
});

test('the drawer stays between its points, and at the top when they do not rise', () => {
  // With both points at 300 there is no room to move, and the result is 0, not 300.
  expect([clampToPoints(900, 300, 800), clampToPoints(100, 300, 800), clampToPoints(100, 300, 300)]).toEqual([
    800, 300, 0,
  ]);
});

test('the first point is reported at once, later ones once for a burst; points that do not exist change nothing', () => {
  jest.useFakeTimers();
  const onSnappedToPoint = jest.fn();
  const listRef = createRef<DraggableListRef>();
  const draw = (points: number[]) => (
    <DraggableFlatList
      testID="drawer"
      listRef={listRef}
      snapPointsFromTop={points}
      onSnappedToPoint={onSnappedToPoint}
      showUnderlay
      data={[{ id: 7 }]}
      renderItem={({ item }) => <Text.Body>Row {item.id}</Text.Body>}
    />
  );
  const { rerender } = renderKit(draw([300, 800]));
  expect(onSnappedToPoint.mock.calls).toEqual([[1]]);
  // Three moves in one go report nothing until the timer has run, and then just the last index, 0.
  act(() => {
    listRef.current?.snapToTop();
    listRef.current?.snapToBottom();
    listRef.current?.snapToPoint(0);
  });
  expect(onSnappedToPoint).toHaveBeenCalledTimes(1);
  act(() => void jest.advanceTimersByTime(250));
  expect(onSnappedToPoint.mock.calls).toEqual([[1], [0]]);
  expect(screen.getByTestId('drawer0')).toBeTruthy();

  // With a single point left there is no index 1 to close to, so the button must leave the drawer
  // at index 0.
  rerender(draw([300]));
  act(() => void jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByRole('button', { name: 'Close the drawer' }));
  expect(listRef.current?.currentSnapIndex).toBe(0);
  jest.useRealTimers();
});
