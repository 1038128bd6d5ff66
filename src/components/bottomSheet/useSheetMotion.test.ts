import type BottomSheet from '@gorhom/bottom-sheet';
import { act, renderHook } from '@testing-library/react';
import { useSheetMotion } from './useSheetMotion';

type Content = { name: string } | undefined;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openSheet() {
  const sheet = { snapToIndex: jest.fn(), close: jest.fn() };
  const onClosed = jest.fn();
  const { result, rerender } = renderHook(({ content }) => useSheetMotion(content, onClosed), {
    initialProps: { content: undefined as Content },
  });
  result.current.sheetRef.current = sheet as unknown as BottomSheet;
  const show = (name: string) => rerender({ content: { name } });
  show('first');
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  return { sheet, onClosed, result, show, pass };
}

test('a sheet that is not ready is asked to rise until it does', () => {
  const { sheet, result, pass } = openSheet();
  pass(250);
  expect(sheet.snapToIndex).toHaveBeenCalledTimes(3);
  result.current.onMove(0);
  pass(1000);
  expect(sheet.snapToIndex).toHaveBeenCalledTimes(3);
});

test('a close that the sheet ignores as its rise begins is repeated until it is closed', () => {
  const { sheet, onClosed, result, pass } = openSheet();
  result.current.onMove(0);
  act(() => result.current.close());
  // The rise that went on comes to its end.
  result.current.onMove(0);
  pass(250);
  expect(sheet.close).toHaveBeenCalledTimes(3);
  expect(onClosed).not.toHaveBeenCalled();
  result.current.onClose();
  pass(5000);
  expect(sheet.close).toHaveBeenCalledTimes(3);
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('a sheet that never tells of its end gives way to a new one, and is heard no more', () => {
  const { onClosed, result, pass } = openSheet();
  const { key, onClose, onMove } = result.current;
  onMove(0);
  act(() => result.current.close());
  pass(5000);
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(result.current.key).not.toBe(key);
  onClose();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('closed before it has begun to rise, it is closed at once', () => {
  const { sheet, onClosed, result, pass } = openSheet();
  const { key } = result.current;
  act(() => result.current.close());
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(result.current.key).not.toBe(key);
  pass(1000);
  expect(sheet.snapToIndex).toHaveBeenCalledTimes(1);
});

test('what is shown while the last content goes down stays when that has gone', () => {
  const { onClosed, result, show, pass } = openSheet();
  const { onClose, onMove } = result.current;
  onMove(0);
  act(() => result.current.close());
  show('second');
  onClose();
  pass(5000);
  expect(onClosed).not.toHaveBeenCalled();
  expect(result.current.key).toBe(1);
});
