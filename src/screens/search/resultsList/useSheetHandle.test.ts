import type BottomSheet from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react';
import { createRef } from 'react';
import { type SheetHandle, useSheetHandle } from './useSheetHandle';

test('a move waits until the sheet has risen, and is made again when it ends at none of its heights', () => {
  const ref = createRef<SheetHandle>();
  const { result } = renderHook(() => useSheetHandle({ ref, canClose: false }));
  const snapToIndex = jest.fn();
  const { ref: sheet, onChange, onAnimate, onClose } = result.current;
  sheet.current = { snapToIndex } as unknown as BottomSheet;
  ref.current?.snapToIndex(1);
  expect(snapToIndex).not.toHaveBeenCalled();
  onChange?.(0, 660, 0);
  expect(snapToIndex).toHaveBeenCalledTimes(1);
  onAnimate?.(0, -1, 660, 17);
  expect(snapToIndex).toHaveBeenCalledTimes(2);
  onClose?.();
  expect(snapToIndex.mock.calls).toEqual([[1], [1], [1]]);
});

test('a sheet that a finger has pulled open before it had risen stays there', () => {
  const { result } = renderHook(() => useSheetHandle({ canClose: false }));
  const snapToIndex = jest.fn();
  const { ref: sheet, onChange } = result.current;
  sheet.current = { snapToIndex } as unknown as BottomSheet;
  onChange?.(1, 90, 0);
  expect(snapToIndex).not.toHaveBeenCalled();
});
